using Pao.Games.FindTheDifference;
using Pao.Shell.Characters;

namespace Pao.Tests;

public sealed class FindTheDifferenceTests : IDisposable
{
    readonly Stage stage = Stage.Open<FindTheDifferenceGameScene>();

    static FindTheDifferenceController Game => FindTheDifferenceController.Instance!;

    static int Stars => Game.stars.Count(star => star.Sprite == Game.yellowStar);

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(5, 7, 5)]
    [InlineData(7, 7, 7)]
    [InlineData(9, 7, 7)]
    [InlineData(3, 0, 0)]
    public void Differences_are_dealt_once_each_and_never_more_than_there_are(int wanted, int places, int dealt)
    {
        List<int> drawn = FindTheDifferenceController.GenerateRandoms(wanted, 0, places);
        Assert.Equal(dealt, drawn.Distinct().Count());
        Assert.Equal(dealt, drawn.Count);
        Assert.All(drawn, number => Assert.InRange(number, 0, places - 1));
    }

    [Fact]
    public void Each_difference_counts_once_in_whichever_picture_it_is_touched()
    {
        stage.Wait(4);
        GameObject place = Game.randomizedErrors[0];
        GameObject[] touches = [.. place.Children.Where(child => child.Name == "touch")];
        Assert.Equal(2, touches.Length);
        foreach (GameObject touch in touches) stage.Tap(touch);
        Assert.Equal((1, 1, 4), (Game.errorsFound, Stars, Game.randomizedErrors.Count));
        Assert.All(place.Need<FindTheDifferenceError>().HintCircles, circle => Assert.True(circle.IsActive));
    }

    [Fact]
    public void A_hint_blinks_around_the_last_one_until_it_is_found()
    {
        stage.Wait(4);
        GameObject last = Game.randomizedErrors[^1], other = Game.randomizedErrors[0];
        List<GameObject> circles = last.Need<FindTheDifferenceError>().HintCircles;
        stage.Tap(Game.hintButton);
        stage.Wait(0.2f);
        stage.Tap(Game.hintButton);
        Assert.All(circles, circle => Assert.True(circle.IsActive));
        stage.Wait(0.5f);
        Assert.All(circles, circle => Assert.False(circle.IsActive));
        stage.Wait(0.5f);
        stage.Tap(other.Find("touch")!);
        stage.Wait(1);
        Assert.All(circles, circle => Assert.False(circle.IsActive));
    }

    [Fact]
    public void At_the_end_both_pictures_are_silly_and_a_new_round_begins_behind_the_curtain()
    {
        stage.Wait(4);
        GameObject[] dealt = [.. Game.randomizedErrors];
        Vector3 away = Game.playAgainButton.LocalPosition;
        foreach (GameObject place in dealt) stage.Tap(place.Find("touch")!);
        Assert.False(Game.gameRunning);
        stage.Wait(4.5f);
        Assert.All(dealt, place => Assert.True(place.Need<FindTheDifferenceError>().copy.IsActive));
        Assert.Equal(Vector3.Zero, Game.playAgainButton.LocalPosition);

        stage.Tap(Game.playAgainButton);
        stage.Tap(Game.playAgainButton);
        stage.Wait(2.8f);
        Assert.Equal(FindTheDifferenceController.LeftShut, Game.curtainLeft.LocalPosition.X, 0.1f);
        stage.Wait(2.5f);
        Assert.Equal((0, 5), (Stars, Game.randomizedErrors.Count));
        Assert.Equal(away, Game.playAgainButton.LocalPosition);
        Assert.DoesNotContain(Game.allErrors, place => place.Need<FindTheDifferenceError>().copy.IsActive);
        stage.Tap(Game.randomizedErrors[0].Find("touch")!);
        Assert.Equal(1, Stars);
    }

    [Fact]
    public void Whoever_stands_in_both_pictures_never_looks_like_a_difference()
    {
        GameObject[] hosts = [.. World.Scenes.FindAll<Character>().Select(host => host.GameObject)];
        Assert.Equal(2, hosts.Length);
        stage.Wait(4);
        stage.Tap(hosts[1]);
        for (int i = 0; i < 400; i++)
        {
            stage.Frame();
            Assert.Equal(Pose(hosts[0]), Pose(hosts[1]));
        }

        static IEnumerable<(string, bool, Vector3)> Pose(GameObject host) =>
            host.SelfAndDescendants().Select(piece => (piece.Name, piece.IsActive, piece.LocalPosition));
    }
}
