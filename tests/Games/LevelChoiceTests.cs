using Pao.Play;
using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class LevelChoiceTests
{
    /// <summary>In its picture, or of a friend who stands beside that.</summary>
    [Theory]
    [InlineData("JuiceBar", "JuiceBarGame"), InlineData("StarrySky", "ConnectTheDots"), InlineData("SlidingPuzzleMenu", "SlidingPuzzle")]
    [InlineData("FindTheDifference", "FindTheDifferenceGame")]
    public void The_acorn_of_a_finished_level_covers_no_face(string menu, string game)
    {
        for (int level = 0; level < 10; level++) Preferences.SetInt($"{game}_Finished_{level}", 1);
        using var hiddenFaces = new HiddenFaces();
        using var stage = new Stage(AllScenes.Games());
        World.Scenes.Load(menu);
        stage.Wait(2);
        GameObject[] acorns = [.. World.Scenes.Find<LevelChoice>()!.pictures.Select(picture => picture.Children.Last())];
        Assert.All(acorns, acorn => Assert.StartsWith("acorn", acorn.Name));
        Assert.Empty(hiddenFaces.FindFacesBehind(acorns));
        RectF[] heads = [.. World.Scenes.FindAll<Character>().Select(friend => GameKit.ScreenAreaOf(friend.Piece("head"))!.Value)];
        Assert.DoesNotContain(acorns, acorn => heads.Any(head => head.Overlaps(GameKit.ScreenAreaOf(acorn)!.Value)));
    }
}
