/*
 * Opens a game from the hub and goes back again while a loading screen covers the change, and
 * checks what is seen, what can be tapped and which scenes are loaded. OpenGame or Flow.Back
 * starts a transition, Wait stops somewhere inside it, and Settle lets it finish. The waits depend
 * on the length of the animations, so a change there moves the moments that are checked here.
 */
using Mox.Kaprio.App;

namespace Pao.Tests;

public class LoadingScreenTests
{
    [Theory]
    [InlineData(typeof(DefaultLoadingScreen))]
    [InlineData(typeof(MultisceneLoadingScreen))]
    public void It_covers_the_way_to_a_game_and_back(Type type)
    {
        using AppStage app = AppStage.AtHub();
        AppFlowManagerLoadingWithTransition screen = AppFlowManagerLoadingWithTransition.GetLoadingScreen(type)!;
        var room = World.Scenes.Get("Hub")!.Roots[1].Need<AppStage.TapCounter>();
        app.Stage.Tap(960, 540);
        // Shows that a tap in the middle does reach the room when nothing covers it; otherwise the
        // unchanged count further down would prove nothing.
        Assert.Equal(1, room.Taps);

        app.OpenGame(type);
        app.Stage.Frame();
        app.Stage.Tap(960, 540);
        Assert.Equal(1, room.Taps);
        app.Stage.Wait(0.5f);
        // Half a second in, the hub must still be loaded; the game replaces it later, while Settle
        // runs.
        Assert.Equal("Boot Hub", AppStage.Loaded);
        app.Settle();
        // The stack names the newest scene first, and Hub stays below Game as the place to return
        // to.
        Assert.Equal(("Boot Game", "Game Hub"), (AppStage.Loaded, AppStage.Stack));
        Assert.False(screen.GameObject.IsActiveInHierarchy);

        AppStage.Flow.Back();
        app.Stage.Wait(0.2f);
        Assert.True(screen.GameObject.IsActiveInHierarchy);
        app.Settle();
        Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
    }

    [Fact]
    public void It_is_still_outside_in_the_frame_that_calls_it()
    {
        using AppStage app = AppStage.AtHub();
        app.OpenGame(typeof(DefaultLoadingScreen));
        app.Settle();
        Input.Push(Microsoft.Xna.Framework.Input.Keys.Escape, isDown: true);
        app.Stage.Frame();
        GameObject paper = AppFlowManagerLoadingWithTransition.GetLoadingScreen<DefaultLoadingScreen>()!.GameObject.Find("chase")!;
        // One frame after Escape the paper is already active but must still be far to the left, or
        // it would flash across the game.
        Assert.True(paper.IsActiveInHierarchy && paper.LocalPosition.X < -20);
    }

    [Theory]
    [InlineData(typeof(DefaultLoadingScreen))]
    [InlineData(typeof(MultisceneLoadingScreen))]
    public void Nothing_of_the_old_room_shows_at_its_edges_once_it_is_in(Type type)
    {
        using AppStage app = AppStage.AtHub();
        app.OpenGame(type);
        // It lands before its animation ends, and wobbles.
        app.Stage.Wait(type == typeof(DefaultLoadingScreen) ? 0.7f : 0.4f);
        for (int i = 0; i < 5; i++)
        {
            Picture picture = app.Stage.Shoot();
            // The corners and the middles of the edges, 2 units inside a 1920 by 1080 screen,
            // where a wobbling cover would first leave a gap.
            foreach ((float x, float y) in ((float, float)[])[(2, 2), (1918, 2), (2, 1078), (1918, 1078), (960, 1078), (960, 2),
                (2, 540), (1918, 540)])
                Assert.NotEqual(AppStage.RoomColor, picture.At(x, y));
            app.Stage.Wait(0.05f);
        }
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.75f)]
    [InlineData(1)]
    public void Quitting_in_the_middle_of_a_load_is_quiet(float after)
    {
        using AppStage app = AppStage.AtHub();
        app.OpenGame(typeof(DefaultLoadingScreen));
        app.Stage.Wait(after);
        // The load is still under way here, so disposing the app at the end of the method is the
        // quitting that is tested.
        Assert.True(AppStage.Flow.IsLoading);
    }
}
