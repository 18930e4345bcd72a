using Pao.Games.SpringToy;

namespace Pao.Tests;

public sealed class SpringToyTests : IDisposable
{
    readonly Stage stage = Stage.Open<MainScene>();

    public void Dispose() => stage.Dispose();

    static GameObject Seat => World.Scenes.Find("seat")!;

    static GameObject Head => World.Scenes.Find("elephant-head")!;

    [Theory]
    [InlineData("seat")]
    [InlineData("elephant-head")]
    [InlineData("cymbal-1")]
    [InlineData("boot-2")]
    public void Whatever_is_pulled_comes_to_the_finger_and_finds_home_when_it_is_let_go(string part)
    {
        stage.Wait(15);
        GameObject piece = World.Scenes.Find(part)!;
        Vector3 home = piece.Position;
        stage.Finger().Press(ScriptedFinger.FindPlace(piece, out _)!.Value);
        stage.MoveTo(1300, 300, 0.5f);
        stage.Wait(2);
        Vector3 finger = Camera.Main!.ScreenToWorld(new Vector2(1300, 300), 10);
        Assert.InRange(Vector3.Distance(piece.Position, finger with { Z = piece.Position.Z }), 0, 1.5f);

        stage.Release();
        stage.Frame(2);
        Assert.False(piece.Need<TargetJoint2D>().Enabled);
        stage.Wait(30);
        Assert.InRange(Vector3.Distance(piece.Position, home), 0, 0.6f);
    }

    [Fact]
    public void A_touch_that_began_elsewhere_moves_nothing()
    {
        stage.Wait(8);
        stage.Press(400, 300);
        Vector3 before = Head.Position;
        stage.MoveTo(960, 700, 0.2f);
        stage.MoveTo(1300, 500, 0.2f);
        Assert.InRange(Vector3.Distance(Head.Position, before), 0, 0.5f);
        stage.Release();
    }

    [Fact]
    public void Every_boing_fits_the_others()
    {
        int[] scale = [0, 2, 4, 7, 9];
        AudioSource voice = Head.Need<AudioSource>();
        foreach (float way in (float[])[0, 100, 300, 500])
        {
            stage.Wait(4);
            Vector2 place = ScriptedFinger.FindPlace(Head, out _)!.Value;
            stage.Drag(place, place + new Vector2(way, 0), 0.3f);
            float semitones = 12 * MathF.Log2(voice.Pitch);
            Assert.Equal(0, semitones - MathF.Round(semitones), 0.01f);
            Assert.Contains((int)MathF.Round(semitones) % 12, scale);
        }
    }

    [Fact]
    public void Whoever_waits_gets_their_turn()
    {
        stage.Tap(World.Scenes.Find("queue")!);
        stage.Wait(2);
        Assert.Null(World.Scenes.Find("elephant-head"));
        Assert.NotNull(World.Scenes.Find("frog-head"));
        Assert.Equal("Main", World.Scenes.Active.Name);
    }
}
