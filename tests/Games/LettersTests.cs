using Pao.Games.Letters;
using Pao.Play;

namespace Pao.Tests;

public class LettersTests
{
    public static TheoryData<int> Levels => [.. Enumerable.Range(0, Alphabet.Letters.Length)];

    static PathTracer Tracer => World.Scenes.Find<PathTracer>()!;

    /// <summary>A child follows the hand, stroke after stroke.</summary>
    [Theory]
    [MemberData(nameof(Levels))]
    public void Every_letter_can_be_traced(int index)
    {
        using Stage stage = Open(index);
        var child = new PlayingChild(() => stage.Frame());
        for (int moves = 0; moves < 40 && DataManager.IsPoemLocked(index + 1); moves++) child.Play(1);
        Assert.False(DataManager.IsPoemLocked(index + 1));
        Assert.Equal(1, DataManager.UnlockedCount);
    }

    [Fact]
    public void Strokes_must_come_in_their_order_and_be_finished_by_one_finger()
    {
        using Stage stage = Open(0);
        Games.Letters.Shape letter = Tracer.shape!;
        Trace(stage, letter.paths[1], 1);
        Assert.Equal(0, letter.GetCurrentPathIndex());
        Trace(stage, letter.paths[0], 0.5f);
        stage.Wait(1);
        Assert.Equal((0, 0f), (letter.GetCurrentPathIndex(), letter.paths[0].FillAmount));
        Trace(stage, letter.paths[0], 0.9f);
        stage.Wait(1);
        Assert.Equal((1, 1f), (letter.GetCurrentPathIndex(), letter.paths[0].FillAmount));
    }

    static Stage Open(int index)
    {
        var stage = new Stage(AllScenes.Games());
        DataManager.ResetGame();
        GameFlow.GoTo<LettersTracingScene>(index);
        stage.Wait(2);
        return stage;
    }

    static void Trace(Stage stage, Games.Letters.Path path, float share)
    {
        var finger = new ScriptedFinger(() => stage.Frame());
        finger.Press(PlaceAt(0));
        for (float at = 0; at < share; at += 0.04f) finger.MoveTo(PlaceAt(at));
        finger.MoveTo(PlaceAt(share));
        finger.Release();

        Vector2 PlaceAt(float at)
        {
            Vector3 screen = Camera.Main!.WorldToScreen(path.GameObject.ToWorld(path.stroke.Line.PositionAt(at)));
            return new Vector2(screen.X, screen.Y);
        }
    }
}
