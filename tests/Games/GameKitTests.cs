using Pao.Tests.Audio;

namespace Pao.Tests;

public sealed class GameKitTests : IDisposable
{
    /// <summary>Looks from a distance, as no drawing does: the kit must point there all the same.</summary>
    sealed class Pond : GameScene
    {
        protected override string Drawing => Sheet;

        protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
        {
            (View.IsOrthographic, View.FieldOfView) = (false, 40);
            scene.Add("frog").LocalPosition = new Vector3(1, -0.5f, 5);
        }

        static string Sheet => AppFiles.PathOf("Shell", "Games", "kit.svg");
    }

    readonly Stage stage = Stage.Open<Pond>();
    readonly GameKit kit = World.Scenes.Find<GameKit>()!;
    readonly GameObject frog = World.Scenes.Find("frog")!;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void An_arm_shows_the_next_move_until_a_finger_comes()
    {
        kit.hand.Shows(() => new Hint(frog));
        stage.Wait(kit.hand.first + 0.5f);
        frog.Position += new Vector3(-2, 1, 0);
        stage.Wait(0.57f);
        Vector3 frogOnScreen = Camera.Main!.WorldToScreen(frog.Position), tip = kit.view.WorldToScreen(kit.hand.arm.Position);
        Assert.Equal(0, Vector2.Distance(new(frogOnScreen.X, frogOnScreen.Y), new(tip.X, tip.Y)), 12f);

        stage.Tap(300, 300);
        Assert.False(kit.hand.arm.IsActive);
        stage.Wait(kit.hand.patience - 0.5f);
        Assert.False(kit.hand.IsShowing);
        stage.Wait(1);
        Assert.True(kit.hand.IsShowing);
        frog.Destroy();
        stage.Wait(20);
    }

    [Fact]
    public void The_arm_draws_along_a_line()
    {
        List<Vector3> line = [new(2, 0, 5), new(2, 2, 5), new(-3, 2, 5)];
        kit.hand.Shows(() => new Hint(frog) { Along = line });
        for (int i = 0; i < 600 && line.Count > 0; i++)
        {
            stage.Frame();
            if (Vector3.Distance(kit.hand.arm.Position, kit.OnScreen(line[0])) < 0.2f) line.RemoveAt(0);
        }
        Assert.Empty(line);
    }

    [Fact]
    public void No_praise_sounds_like_the_ones_before()
    {
        double[] pitches = [.. Enumerable.Range(0, 4).Select(_ =>
        {
            kit.Praise(frog.Position);
            stage.Wait(0.3f);
            double pitch = stage.World.Mixer.Newest(0.2).Pitch();
            stage.Wait(2);
            return pitch;
        })];
        Assert.Distinct(pitches);
    }

    [Fact]
    public void Buttons_come_when_offered_and_go_with_a_tap()
    {
        Assert.False(kit.again.IsActive);
        kit.Offer(kit.again, kit.next);
        stage.Wait(1);
        Assert.True(kit.again.Position.X < kit.next.Position.X - 2);
        stage.Tap(kit.next);
        Assert.False(kit.again.IsActive || kit.next.IsActive);
    }

    [Fact]
    public void Acorns_ripen_one_by_one_and_never_more_than_there_are()
    {
        kit.acorns.Begin(3, ripe: 1);
        for (int i = 0; i < 4; i++) kit.acorns.Add();
        Assert.Equal((3, 3), (kit.acorns.Ripe, kit.acorns.Count));
        kit.acorns.Begin(5);
        stage.Frame();
        Assert.Equal(5, kit.acorns.empty.Parent!.Children.Count(piece => piece.IsActive));
    }

    [Fact]
    public void A_level_is_chosen_once_however_often_it_is_tapped_and_keeps_its_acorn()
    {
        foreach (int level in (int[])[0, 41])
        {
            GameFlow.GoTo<Pond>(level);
            stage.Frame();
            GameFlow.NoteFinished();
        }
        GameObject[] pictures = [Picture(-3), Picture(3)];
        World.Scenes.Find<GameKit>()!.Levels<Pond>(pictures, first: 40);
        stage.Frame();
        Assert.Equal((0, 1), (pictures[0].Children.Count, pictures[1].Children.Count));
        stage.Tap(pictures[0]);
        stage.Tap(pictures[1]);
        stage.Wait(1);
        Assert.Equal((40, true, false, true),
            (GameFlow.Level, pictures[0] == null, GameFlow.IsFinished<Pond>(40), GameFlow.IsFinished<Pond>(0)));

        GameObject Picture(float x)
        {
            var picture = new GameObject("picture") { LocalPosition = new Vector3(x, 0, 4) };
            picture.Add(new SpriteRenderer
            {
                Sprite = new Sprite { Name = "picture", Texture = Texture.White, Size = new Vector2(2), Pivot = new(0.5f) },
            });
            return picture;
        }
    }
}
