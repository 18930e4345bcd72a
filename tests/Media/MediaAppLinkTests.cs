using Mox.Kaprio.Analytics;
using Pao.Shell.Boot;

namespace Pao.Tests;

public sealed class MediaAppLinkTests : IDisposable
{
    const string App = "se.example.media";

    readonly IPlatform before = Platform.Device;
    readonly ScriptedPlatform device = new();
    readonly List<IDictionary<string, object?>> launches = [];
    readonly Stage stage;
    PaoCrosslinkAppLauncher link = null!;

    public MediaAppLinkTests()
    {
        Platform.Device = device;
        Analytics.OnAnalyticsEvent += Note;
        stage = Stage.Open(scene =>
        {
            ParentsPanel.Build(scene);
            scene.Add<Camera>().Position = new Vector3(0, 0, -10);
            link = scene.Add(new PaoCrosslinkAppLauncher
            {
                android_bundleID = App,
                accessibleGO = scene.Add("open"),
                notAccessibleGO = scene.Add("locked"),
                noInternetText = "no network",
                notInstalledText = "no app",
                noInternetVO = new Clip(100),
                notInstalledVO = new Clip(100),
                noInternetIcon = Sprite.Of(Texture.White),
                notInstalledIcon = Sprite.Of(Texture.White),
            });
            link.GameObject.Add(new TouchArea { Area = new RectF(-1, -1, 2, 2) });
            link.GameObject.Add(new PeriodicalEvent { Frequency = 1 }).Event.Add(link, l => l.AccessStateCheck());
        });
    }

    public void Dispose()
    {
        stage.Dispose();
        Analytics.OnAnalyticsEvent -= Note;
        Platform.Device = before;
    }

    [Fact]
    public void A_tap_opens_the_app_or_tells_the_grown_ups_why_not()
    {
        Tap("no app", isOpen: false);
        device.InstalledApps.Add(App);
        Tap(null, isOpen: true);
        Assert.Equal([App], device.LaunchedApps);
        device.IsOnline = false;
        Tap("no network", isOpen: false);
        device.IsOnline = true;
        Tap(null, isOpen: true);
        device.InstalledApps.Clear();
        Tap("no app", isOpen: false);
        Assert.False(link.Need<PeriodicalEvent>().Enabled, "An app that was removed needs no more asking.");
        Assert.Equal([false, true, false, true, false], launches.Select(launch => (bool)launch["launchSuccessful"]!));
    }

    void Tap(string? notice, bool isOpen)
    {
        ParentsPanelController panel = ParentsPanelController.instance;
        stage.Wait(1.1f);
        Assert.Equal((isOpen, !isOpen), (link.accessibleGO.IsActive, link.notAccessibleGO.IsActive));
        stage.Tap(link.GameObject);
        Assert.Equal(notice is not null, panel.panelLarge.holder.IsActive);
        if (notice is not null) Assert.Equal(notice, panel.panelLarge.text.Text);
        panel.Close();
    }

    void Note(string name, IDictionary<string, object?> data)
    {
        if (name == "vistra_crosslinkLaunches") launches.Add(data);
    }
}
