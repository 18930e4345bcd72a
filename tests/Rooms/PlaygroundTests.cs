using Pao.Rooms.Playground;
using Pao.Rooms.Props;

namespace Pao.Tests;

public sealed class PlaygroundTests : IDisposable
{
    readonly Stage stage;
    readonly Artwork room;
    readonly ItemsFromBox box;
    readonly List<string> reports = [];

    public PlaygroundTests()
    {
        stage = Stage.Open<PlaygroundScene>();
        stage.Frame(2);
        room = World.Scenes.Find<Artwork>()!;
        box = ItemsFromBox.SharedInstance!;
        Mox.Kaprio.Analytics.Analytics.OnAnalyticsEvent += Note;
    }

    /// <summary>Below what comes out of it.</summary>
    Vector2 BoxFront => OnScreen(290, 895);

    public void Dispose()
    {
        Mox.Kaprio.Analytics.Analytics.OnAnalyticsEvent -= Note;
        stage.Dispose();
    }

    [Fact]
    public void The_box_throws_out_every_toy_and_then_nothing()
    {
        int all = box.itemsInBox;
        for (int i = 0; i < all; i++)
        {
            stage.Finger().Tap(BoxFront);
            Assert.Equal(i + 1, box.GetActiveItems().Count);
        }
        stage.Finger().Tap(BoxFront);
        Assert.Equal(all, box.GetActiveItems().Count);
        stage.Wait(8);
        Assert.All(box.GetActiveItems(), AssertIsInPlace);

        room.GameObject.IsActive = false;
        Assert.Equal([$"{all + 1} {all + 1} 0 0 0 0"], reports);
        room.GameObject.IsActive = true;
        room.GameObject.IsActive = false;
        Assert.Single(reports);
    }

    /// <summary>The points are of the drawing: where a child drags the toy, and lets go at once.</summary>
    [Theory]
    [InlineData(290, 860, true)]
    [InlineData(1326, 880, true)]
    [InlineData(1790, 300, false)]
    [InlineData(1050, 1060, false)]
    [InlineData(1100, 100, false)]
    public void A_toy_dragged_in_a_hurry_is_in_the_box_or_in_sight(float x, float y, bool isSwallowed)
    {
        GameObject toy = ThrowOne();
        for (int i = 0; i < 3 && toy.IsActive; i++)
        {
            stage.Drag(ScriptedFinger.PlaceOf(toy), OnScreen(x, y), 0.1f);
            stage.Wait(0.7f);
        }
        stage.Wait(2);
        if (isSwallowed) Assert.False(toy.IsActive);
        Assert.Equal(toy.IsActive, box.GetActiveItems().Contains(toy));
        if (toy.IsActive) AssertIsInPlace(toy);
    }

    [Fact]
    public void Of_two_toys_side_by_side_each_is_taken_where_one_sees_it()
    {
        GameObject left = ThrowOne();
        stage.Finger().Tap(BoxFront);
        GameObject right = box.GetActiveItems().Single(toy => toy != left);
        float width = left.Need<Collider2D>().Bounds.Width, gap = (width + right.Need<Collider2D>().Bounds.Width) / 2;
        (left.Position, right.Position) = (room.Place(900, 500), room.Place(900, 500) + new Vector3(gap, 0, 0));
        Assert.Same(left, PickedAt(left.Position.X + 0.4f * width));
        Assert.Same(right, PickedAt(right.Position.X - 0.4f * width));

        GameObject? PickedAt(float x)
        {
            Vector3 point = Camera.Main!.WorldToScreen(left.Position with { X = x });
            return Picking.At(new Vector2(point.X, point.Y));
        }
    }

    [Fact]
    public void What_falls_out_of_the_world_is_in_the_box_again()
    {
        GameObject toy = ThrowOne();
        toy.Position = new Vector3(0, -31, 0);
        stage.Frame(2);
        Assert.False(toy.IsActive);
        stage.Finger().Tap(BoxFront);
        Assert.True(toy.IsActive);
    }

    [Fact]
    public void The_trampoline_throws_up_what_lies_on_it()
    {
        GameObject toy = ThrowOne();
        toy.Position = room.Place(840, 740);
        toy.Need<Rigidbody2D>().Velocity = Vector2.Zero;
        stage.Wait(4);
        float rest = toy.Position.Y;
        Assert.InRange(rest, room.Place(0, 812).Y, room.Place(0, 700).Y);
        stage.Tap(room.Piece("trampoline"));
        stage.Wait(0.4f);
        Assert.True(toy.Position.Y > rest + 2);
    }

    [Fact]
    public void Each_toy_that_falls_on_the_trampoline_comes_to_rest()
    {
        while (box.itemsInBox > 0) box.ThrowItemFromBox();
        stage.Wait(3);
        foreach (GameObject toy in (GameObject[])[.. box.GetActiveItems()])
            foreach (float height in (float[])[500, 740])
            {
                toy.Position = room.Place(840, height);
                toy.LocalAngle = 0;
                toy.Need<Rigidbody2D>().Velocity = Vector2.Zero;
                stage.Wait(15);
                Vector3 rest = toy.Position;
                for (int i = 0; i < 10; i++)
                {
                    stage.Frame(3);
                    Assert.True(Vector3.Distance(rest, toy.Position) < 0.01f, $"{toy} from {height} still bounces.");
                }
                toy.Position = room.Place(1100, 900);
            }
    }

    [Fact]
    public void Somebody_else_looks_out_of_the_pipe_each_time()
    {
        var pipe = room.Piece("wide-pipe").Need<PeekingPipe>();
        var seen = new List<(string Host, string Act)>();
        for (int i = 0; i < 30; i++)
        {
            stage.Tap(room.Piece("pipe-front").Parent!);
            seen.Add((pipe.hostHolder!.Name, pipe.hostHolder!.Need<Animator>().CurrentState));
            stage.Wait(0.3f);
            Assert.Single(pipe.hostHolderSpawnPoint.Children);
        }
        Assert.DoesNotContain(seen.Zip(seen.Skip(1)), pair => pair.First.Host == pair.Second.Host || pair.First.Act == pair.Second.Act);
        Assert.All(seen.Chunk(3), round => Assert.Equal(3, round.DistinctBy(s => s.Host).Count()));
        stage.Wait(3);
        Assert.False(pipe.hostHolder!.IsActive);
    }

    [Fact]
    public void A_parcel_pushed_through_the_glass_pipe_holds_a_toy_and_the_next_one_comes()
    {
        GameObject forward = room.Piece("button-forward");
        for (int round = 1; round <= 2; round++)
        {
            stage.Wait(2);
            stage.Finger().Press(ScriptedFinger.PlaceOf(forward));
            stage.Wait(2.2f);
            stage.Release();
            Assert.Equal(round, box.GetActiveItems().Count);
            stage.Wait(2.2f);
        }
        // Left in the middle, it begins anew.
        room.GameObject.IsActive = false;
        room.GameObject.IsActive = true;
        stage.Wait(3);
        Assert.Equal(0, room.Piece("PipeItem").Need<PipeSplineDrag>().percentage);
        Assert.Equal(0.6f, room.Piece("PipeItem").LocalScale.X, 0.01f);
    }

    [Fact]
    public void A_parcel_follows_the_finger_that_pulls_it_through_the_pipe()
    {
        PipeSplineDrag parcel = room.Piece("PipeItem").Need<PipeSplineDrag>();
        stage.Wait(2.5f);
        ScriptedFinger finger = stage.Finger();
        finger.Press(ScriptedFinger.PlaceOf(room.Piece("parcel")));
        for (int step = 1; step <= 20; step++)
        {
            float way = step / 20f;
            Vector3 place = Camera.Main!.WorldToScreen(parcel.Need<PathFollower>().Line!.PositionAt(way));
            finger.MoveTo(new Vector2(place.X, place.Y), 0.15f);
            if (step < 19) Assert.Equal(way, parcel.percentage, 0.06f);
        }
        finger.Release();
        stage.Wait(1);
        Assert.Single(box.GetActiveItems());
    }

    /// <summary>The next one waits for a finger of its own.</summary>
    [Fact]
    public void A_parcel_comes_after_a_finger_that_spares_itself_the_loop()
    {
        stage.Wait(2.5f);
        Vector2 start = ScriptedFinger.PlaceOf(room.Piece("parcel")), end = ScriptedFinger.PlaceOf(room.Piece("pipe-end"));
        stage.Press(start.X, start.Y);
        stage.Wait(0.1f);
        stage.MoveTo(end.X, end.Y, 0.6f);
        stage.Wait(9);
        Assert.Single(box.GetActiveItems());
    }

    [Fact]
    public void A_parcel_follows_whoever_still_holds_a_button_also_since_before_it_came()
    {
        PipeSplineDrag parcel = room.Piece("PipeItem").Need<PipeSplineDrag>();
        stage.Wait(2);
        stage.Finger().Press(ScriptedFinger.PlaceOf(room.Piece("button-forward")));
        stage.Wait(0.5f);
        stage.Finger(1).Tap(room.Piece("button-back"));
        float before = parcel.percentage;
        stage.Wait(0.3f);
        Assert.True(parcel.percentage > before);

        stage.Wait(2);
        Assert.Single(box.GetActiveItems());
        stage.Wait(3.5f);
        Assert.True(parcel.percentage > 0);
        stage.Release();
        before = parcel.percentage;
        stage.Wait(0.3f);
        Assert.Equal(before, parcel.percentage);
    }

    [Fact]
    public void A_popped_balloon_falls_and_another_grows()
    {
        GameObject first = Balloon(3);
        stage.Tap(first);
        stage.Wait(4);
        Assert.True(first == null);
        stage.Wait(7);
        GameObject next = Balloon(3);
        Assert.False(next.Need<BalloonItem>().IsPopped);

        // It is still there when a child comes back.
        room.GameObject.IsActive = false;
        stage.Frame(2);
        room.GameObject.IsActive = true;
        stage.Frame(2);
        Assert.Same(next, Balloon(3));
    }

    [Fact]
    public void What_falls_of_a_balloon_leaves_the_next_one_whole_that_comes_up_beside_it()
    {
        GameObject first = Balloon(1);
        stage.Tap(first);
        while (first != null) stage.Frame();
        stage.Wait(4.5f);
        stage.Tap(Balloon(2));
        stage.Wait(2);
        Assert.False(Balloon(1).Need<BalloonItem>().IsPopped);
    }

    static GameObject Balloon(int number) =>
        World.Scenes.FindAll<BalloonItem>().First(b => b.GameObject.Parent!.Name == $"string {number}").GameObject;

    /// <summary>A place of the drawing on the screen.</summary>
    Vector2 OnScreen(float x, float y)
    {
        Vector3 point = Camera.Main!.WorldToScreen(room.Place(x, y));
        return new Vector2(point.X, point.Y);
    }

    GameObject ThrowOne()
    {
        stage.Finger().Tap(BoxFront);
        stage.Wait(2.5f);
        return box.GetActiveItems().Single();
    }

    void AssertIsInPlace(GameObject toy)
    {
        Assert.InRange(toy.Position.X, room.Place(50, 0).X, room.Place(2050, 0).X);
        Assert.InRange(toy.Position.Y, -3.9f, 5);
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "playgroundCompleted") reports.Add(string.Join(" ", data.Values));
    }
}
