namespace Pao.Tests;

public sealed class BackButtonTests : IDisposable
{
    readonly AppStage app = AppStage.AtHub();

    public BackButtonTests()
    {
        app.OpenGame(typeof(DefaultLoadingScreen));
        app.Settle();
    }

    static BackButtonVerification Button => BackButtonVerification.Instance!;

    [Fact]
    public void One_tap_only_asks()
    {
        Tap();
        app.Stage.Wait(0.4f);
        Assert.True(Button.LocalScale.X > 1.8f && Button.activeSymbol!.IsActive);
        app.Stage.Wait(Button.countdownTime);
        Assert.Equal((1, false), (Button.LocalScale.X, Button.activeSymbol.IsActive));
        Assert.Equal("Game", AppStage.Flow.CurrentStateIdentifier);
        Tap();
        app.Settle();
        Assert.Equal("Game", AppStage.Flow.CurrentStateIdentifier);
    }

    [Fact]
    public void Two_taps_go_back_once()
    {
        Tap();
        app.Stage.Wait(0.5f);
        Tap();
        Assert.True(AppStage.Flow.IsLoading);
        Tap();
        app.Settle();
        Assert.Equal(("Hub", false), (AppStage.Flow.CurrentStateIdentifier, Button.Visible));
    }

    /// <summary>As a game with a pause does.</summary>
    sealed class TimeStopper : Component
    {
        protected override void Update() => Time.Scale = 0;
    }

    [Fact]
    public void It_leads_out_of_a_game_that_has_stopped_time_and_turned_gravity()
    {
        Vector2 gravity = Physics2D.Gravity;
        Physics2D.Gravity = Vector2.UnitX;
        new GameObject("pause").Add<TimeStopper>();
        Tap();
        app.Stage.Wait(0.5f);
        Tap();
        app.Settle();
        Assert.Equal(("Hub", 1, gravity), (AppStage.Flow.CurrentStateIdentifier, Time.Scale, Physics2D.Gravity));
    }

    [Fact]
    public void The_back_key_needs_no_second_press_and_leaves_the_app_from_the_hub()
    {
        app.PressEscape();
        app.Settle();
        Assert.Equal("Hub", AppStage.Flow.CurrentStateIdentifier);
        Assert.False(app.Stage.World.IsQuitRequested);
        app.PressEscape();
        Assert.True(app.Stage.World.IsQuitRequested);
    }

    [Fact]
    public void The_back_key_puts_a_letter_to_grown_ups_away_before_it_leaves_the_game()
    {
        ParentsPanelController panel = ParentsPanelController.instance;
        panel.SetActive(ParentsPanelController.PanelSize.large, "Hoppsan!");
        foreach (string place in (string[])["Game", "Hub"])
        {
            app.PressEscape();
            app.Settle();
            Assert.Equal((place, false), (AppStage.Flow.CurrentStateIdentifier, panel.panelLarge.holder.IsActive));
        }
    }

    public void Dispose() => app.Dispose();

    /// <summary>In the upper left corner, where it is at rest and when it has grown.</summary>
    void Tap() => app.Stage.Tap(100, 980);
}
