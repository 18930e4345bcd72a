using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.App.AppWide;

namespace Pao.Tests;

public sealed class AppWideSystemsTests
{
    [Fact]
    public void They_come_up_in_order_in_their_groups_and_outlive_the_scenes()
    {
        using var app = new AppPlay();
        Assert.Equal(
            [
                "AppWideSystems", "TweenRunner", "Permissions", "AppWideDiagnostics", "AppWideApplicationState", "AppWideCoroutineRunner",
                "AppWideOldAdobeAnalytics", "AppWideScenaServiceAnalytics", "AppWideAnalytics",
            ],
            AppWideLoader.AWInstances.Select(system => system.Name));
        Assert.Equal(["AppWideSystems", "App", "Permission", "Debug", "Analytics"],
            World.Scenes.Persistent.Roots.Select(root => root.Name));
        app.Load("Hub");
        Assert.All(AppWideLoader.AWInstances, system => Assert.True(system.IsActiveAndEnabled));
    }

    sealed class Almanac : AppWideKompo<Almanac>
    {
        public override bool DebugThisClass => false;

        public override string Namespace => "App";
    }

    [Fact]
    public void An_app_can_bring_a_system_of_its_own()
    {
        var own = new AppWideType(Almanac.AWInit, Almanac.AWIsEnabled, Almanac.LoadPriority);
        AppWideLoader.AWTypes.Add(own);
        using var app = new AppPlay();
        AppWideLoader.AWTypes.Remove(own);
        Assert.Equal("App", Almanac.Instance?.GameObject.Parent?.Name);
        Assert.Equal("AppWideAnalytics", AppWideLoader.AWInstances[^1].Name);
    }

    [Fact]
    public void Services_that_the_configuration_leaves_out_dont_exist()
    {
        using var app = new AppPlay(services: 0);
        Assert.True(AppWideSystems.Instance == null && AppWideDiagnostics.Instance == null);
        Assert.True(AppWideCoroutineRunner.Instance != null);
    }

    [Fact]
    public void Pointer_events_rest_during_a_load_and_a_scenes_own_event_system_goes_first()
    {
        using var app = new AppPlay(contents: ("Game", scene => scene.Add<EventSystem>()));
        EventSystem lent = AppWideSystems.Instance!.Need<EventSystem>();
        AudioListener listener = AppWideSystems.Instance.Need<AudioListener>();
        Assert.True(lent.Enabled);

        AppPlay.Flow.LoadStateExtended("Game", ["Assets/Game.scena"], [], storeToStack: true);
        Assert.False(lent.Enabled);
        app.Settle();
        Assert.Equal((false, true), (lent.Enabled, listener.Enabled));
        Assert.True(World.Scenes.Get("Game")!.Roots[0].Need<EventSystem>().Enabled);

        app.Load("Hub");
        Assert.True(lent.Enabled);
    }

    [Fact]
    public void Routines_without_an_object_end_with_their_state()
    {
        using var app = new AppPlay();
        int steps = 0;
        Routine routine = AWCourutine.StartCourutine(Count());
        app.Stage.Frame(3);
        Assert.Equal(4, steps);
        app.Load("Hub");
        Assert.True(routine.IsDone);
        Assert.InRange(steps, 5, 6);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                steps++;
                yield return Wait.Frame;
            }
        }
    }

    [Fact]
    public void The_app_knows_when_it_is_silenced_and_when_it_ends()
    {
        var device = new ScriptedPlatform { IsMuted = true };
        IPlatform before = Platform.Device;
        Platform.Device = device;
        using (new AppPlay())
        {
            Assert.Equal((true, false), (AppWideApplicationState.ApplicationIsMuted, AppWideApplicationState.ApplicationIsQuitting));
            device.IsMuted = false;
            Assert.False(AppWideApplicationState.ApplicationIsMuted);
        }
        Assert.True(AppWideApplicationState.ApplicationIsQuitting);
        Platform.Device = before;
    }
}
