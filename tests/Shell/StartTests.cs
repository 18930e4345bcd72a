using Mox.Kaprio.App;
using Mox.PAO;
using Mox.Kaprio.Permissions;
using Pao.Play;
using Pao.Shell.Content;

namespace Pao.Tests;

public class StartTests
{
    [Fact]
    public void The_app_starts_with_the_splash_and_ends_up_in_the_hub_alone()
    {
        int launches = Preferences.GetInt("LAUNCH_TIMES");
        using var app = new AppStage();
        app.Stage.Wait(2.5f);
        Assert.Equal("Boot Splash", AppStage.Loaded);
        app.PressEscape();
        app.Stage.Wait(1);
        app.Settle();

        // A child at a keyboard finds the back key first. The hub answers it, with a question for grown-ups.
        Assert.Equal((false, true), (app.Stage.World.IsQuitRequested, PAOAppIntro.TakeBack()));
        Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
        Assert.Equal(launches + 1, Preferences.GetInt("LAUNCH_TIMES"));
        Assert.False(BackButtonVerification.Instance!.Visible);
    }

    [Fact]
    public void A_tap_on_the_splash_leads_to_the_hub_as_soon_as_that_is_ready()
    {
        using var app = new AppStage();
        app.Settle();
        app.Stage.Frame(2);
        app.Stage.Tap(960, 540);
        app.Stage.Wait(0.8f);
        app.Settle();
        Assert.Equal("Boot Hub", AppStage.Loaded);
    }

    [Fact]
    public void A_child_that_taps_the_splash_all_over_comes_to_the_hub_too()
    {
        using var app = new AppStage();
        for (int i = 0; i < 60; i++) app.Stage.Tap(300 + i * 37 % 1300, 200 + i * 53 % 700);
        app.Stage.Wait(4);
        app.Settle();
        Assert.Equal(("Boot Hub", "Hub"), (AppStage.Loaded, AppStage.Stack));
    }

    [Fact]
    public void A_start_from_another_scene_keeps_it_and_can_go_on_from_there()
    {
        using var app = new AppStage("Game");
        AppStart.Open("Game");
        app.Stage.Frame(3);
        Assert.Equal(("Game Boot", "Game"), (AppStage.Loaded, World.Scenes.Active.Name));
        Assert.False(AppStage.Flow.IsLoading);
        PAOAppFlowUtils.LoadZuzerovavev();
        app.Settle();
        Assert.Equal(("Boot Hub", true), (AppStage.Loaded, AppStage.Flow.CanGoBack));
    }

    [Fact]
    public void A_scene_that_the_app_starts_with_can_ask_for_a_microphone_at_once()
    {
        AppAssets.Register();
        using var stage = new Stage(new SceneList().Add(AllScenes.Boot).Add(() => new AskingScene()), loadsInBackground: true);
        AppStart.Open("Asking");
        for (int i = 0; i < 600 && World.Scenes.Get("Boot") is null; i++)
        {
            stage.Frame();
            Thread.Sleep(10);
        }
        Assert.True(World.Scenes.Find<Asker>()!.hasFoundSomebody);
    }

    [Fact]
    public void The_splash_brings_the_app_flow_along_when_it_was_opened_alone()
    {
        using var app = new AppStage();
        World.Scenes.Get("Boot")!.IsKept = false;
        World.Scenes.Load("Splash");
        app.Stage.Wait(4);
        app.Settle();
        Assert.Equal("Boot Hub", AppStage.Loaded);
    }

    sealed class AskingScene : Scene
    {
        public override string Path => "Assets/Asking.scena";

        protected override void Build(SceneBuilder scene) => scene.Add<Asker>();
    }

    sealed class Asker : Component
    {
        public bool hasFoundSomebody;

        protected override void Start() => hasFoundSomebody = Permissions.Instance != null;
    }
}
