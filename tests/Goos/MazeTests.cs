using Pao.Goos;

namespace Pao.Tests;

public class MazeTests
{
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void Every_maze_is_new_and_lets_even_the_stoutest_goo_into_each_cell(int seed)
    {
        Chance.Seed(seed);
        using Stage stage = LevelStage.Open("temple_03");
        Riddle riddle = World.Scenes.Find<LevelPlay>()!.riddle;
        LevelMap map = riddle.MapFor(riddle.Start, GooKind.IndexOf(GooKind.Sturdy));
        Vector2[] cells = [.. World.Scenes.FindAll<CellScript>().Select(cell => cell.Position.ToVector2())];
        Assert.Equal(12, cells.Length);
        Assert.All(cells, cell => Assert.True(map.Connects(cells[0], cell)));
        int walls = World.Scenes.FindAll<BoxCollider2D>().Count(wall => wall.GameObject.Parent?.Get<CellScript>() is not null);
        Assert.Equal(14 - 1 + 6, walls); // the outer wall without its doorway, and as many others as it can take
    }

    [Fact]
    public void Pillars_of_a_maze_stand_apart_and_nearer_ones_in_front()
    {
        Chance.Seed(1);
        using Stage stage = LevelStage.Open("temple_03");
        stage.Frame();
        Vector3[] behind = [.. World.Scenes.FindAll<MovingHouse>().Select(pillar => pillar.Position)];
        Assert.True(behind.Length > 40);
        for (int i = 1; i < behind.Length; i++)
            Assert.All(behind[..i], other => Assert.True(other.Y > behind[i].Y - 0.1f && Vector3.Distance(other, behind[i]) > 1.2f));
    }
}
