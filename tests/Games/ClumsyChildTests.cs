using Pao.Play;

namespace Pao.Tests;

/// <summary>
/// Played by a child of three or four, who misses, hurries, copies the hand to the letter and has a twin. More of them play with
/// <c>tools/Snapshot --scene Gears --clumsy 20</c>.
/// </summary>
public sealed class ClumsyChildTests
{
    /// <summary>By their first scene: the others are met on the way.</summary>
    public static TheoryData<string> Games =>
        [.. AllScenes.Games().Paths.Select(AllScenes.Games().Make).DistinctBy(game => game.Folder).Select(game => game.Name)];

    [Theory]
    [MemberData(nameof(Games))]
    public void A_clumsy_child_wins_every_game(string name)
    {
        Preferences.DeleteAll();
        using AppStage app = AppStage.AtHub(AllScenes.Games());
        app.OpenGame(typeof(DefaultLoadingScreen), name);
        app.Settle();
        var child = new PlayingChild(() => app.Stage.Frame()) { IsClumsy = true };
        Assert.True(child.PlayToTheEnd(), string.Join('\n', [child.Report, .. app.Stage.TakeErrors()]));
    }

    /// <summary>One level of each of the soft ones' worlds.</summary>
    [Theory]
    [InlineData("forest_05"), InlineData("beach_09"), InlineData("castle_04"), InlineData("coastcastle_05"), InlineData("darkforest_11")]
    [InlineData("temple_04"), InlineData("autumn_06"), InlineData("autumn_28"), InlineData("hybrid_03")]
    public void A_clumsy_child_brings_the_goos_to_their_bath(string level)
    {
        Preferences.DeleteAll();
        using var stage = new Stage(AllScenes.List());
        World.Scenes.Load(level);
        var child = new PlayingChild(() => stage.Frame()) { IsClumsy = true };
        Assert.True(child.PlayToTheEnd(), string.Join('\n', [child.Report, .. stage.TakeErrors()]));
    }
}
