using Mox.Kaprio;
using Mox.Kaprio.Permissions;

namespace Pao.Tests;

public sealed class DeviceTests : IDisposable
{
    readonly ScriptedPlatform device = new();
    readonly IPlatform before = Platform.Device;
    readonly Stage stage = new();
    readonly List<(EPermission, bool)> answers = [];

    public DeviceTests()
    {
        Platform.Device = device;
        Permissions.AWInit();
    }

    static Permissions Asker => Permissions.Instance!;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_user_is_asked_once_and_the_answer_holds_for_the_run(bool given)
    {
        Permissions.OnPermissionDecided += Hear;
        Assert.False(Asker.IsPermissionDecided(EPermission.Camera));
        Asker.RequestPermission(EPermission.Camera);
        Assert.Empty(answers);
        device.Answer(Permission.Camera, given);
        Assert.Equal([(EPermission.Camera, given)], answers);
        Assert.Equal((true, given), (Asker.IsPermissionDecided(EPermission.Camera), Asker.HasPermission(EPermission.Camera)));

        Asker.RequestPermission(EPermission.Camera);
        Assert.Equal([(EPermission.Camera, given), (EPermission.Camera, given)], answers);
        Assert.False(Asker.IsPermissionDecided(EPermission.Microphone));
    }

    [Fact]
    public void Where_there_is_no_camera_nobody_is_asked_and_nothing_is_granted()
    {
        device.Answer(Permission.Camera, true);
        device.Missing.Add(Permission.Camera);
        Assert.Equal((true, false), (Asker.IsPermissionDecided(EPermission.Camera), Asker.HasPermission(EPermission.Camera)));
        Permissions.OnPermissionDecided += Hear;
        Asker.RequestPermission(EPermission.Camera);
        Assert.Equal([(EPermission.Camera, false)], answers);

        device.Missing.Clear(); // plugged in
        Asker.RequestPermission(EPermission.Camera);
        Assert.Equal([(EPermission.Camera, false), (EPermission.Camera, true)], answers);
    }

    [Fact]
    public void A_request_that_nobody_hears_the_answer_of_is_refused()
    {
        Asker.RequestPermission(EPermission.Microphone);
        Assert.StartsWith("Listen OnPermissionHandled", Assert.Single(stage.TakeErrors()));
        Permissions.OnPermissionDecided += Hear;
        device.Answer(Permission.Microphone, true);
        Assert.Empty(answers);
    }

    [Fact]
    public void Another_app_opens_if_it_is_installed()
    {
        var launcher = new GameObject("link").Add(new Launcher { android_bundleID = "stories" });
        launcher.LaunchOtherApp();
        Assert.Equal((false, 1), (launcher.IsOtherAppInstalled(), launcher.Failures));
        device.InstalledApps.Add("stories");
        launcher.LaunchOtherApp();
        Assert.Equal((true, 1), (launcher.IsOtherAppInstalled(), launcher.Failures));
        Assert.Equal(["stories"], device.LaunchedApps);
    }

    public void Dispose()
    {
        Permissions.OnPermissionDecided -= Hear;
        stage.Dispose();
        Platform.Device = before;
    }

    void Hear(EPermission permission, bool given) => answers.Add((permission, given));

    sealed class Launcher : CrosslinkAppLauncher
    {
        public int Failures { get; private set; }

        protected override void LaunchFailed() => Failures++;
    }
}
