using Mox.Kaprio.Analytics;

namespace Pao.Shell;

/// <summary>
/// A way to the media app on this device. When there is none, a letter tells the grown-ups why. A periodical event beside it looks
/// again now and then.
/// </summary>
public sealed class PaoCrosslinkAppLauncher : CrosslinkAppLauncher, IHearsTouches
{
    public enum CrosslinkState { Accessible, NoInternet, NotInstalled }

    public required Clip notInstalledVO, noInternetVO;
    public required GameObject accessibleGO, notAccessibleGO;
    public required Sprite noInternetIcon, notInstalledIcon;
    public string noInternetText = "", notInstalledText = "";

    CrosslinkState state = CrosslinkState.NotInstalled;
    bool launchFailed;
    GameObject? go;

    public void AccessStateCheck()
    {
        bool online = InternetAccessCheck(), installed = IsOtherAppInstalled();
        bool wasAccessible = state == CrosslinkState.Accessible;
        state = (state, online, installed) switch
        {
            (CrosslinkState.Accessible, _, false) => CrosslinkState.NotInstalled,
            (CrosslinkState.Accessible, false, _) => CrosslinkState.NoInternet,
            (CrosslinkState.NoInternet, true, false) => CrosslinkState.NotInstalled,
            (CrosslinkState.NoInternet, true, true) or (CrosslinkState.NotInstalled, _, true) => CrosslinkState.Accessible,
            _ => state,
        };
        if (wasAccessible && state == CrosslinkState.NotInstalled && Get<PeriodicalEvent>() is { } checks) checks.Enabled = false;
        ChangeStateAppearance();
    }

    public override void LaunchOtherApp()
    {
        launchFailed = false;
        if (InternetAccessCheck() && IsOtherAppInstalled()) base.LaunchOtherApp();
        else LaunchFailed();
        Analytics.Event("vistra_crosslinkLaunches", ("launchSuccessful", !launchFailed), ("accessibility", state));
    }

    protected override void Start() => AccessStateCheck();

    void IHearsTouches.OnTouchStart(Gesture gesture) => On_TouchStart(gesture);

    void IHearsTouches.OnTouchUp(Gesture gesture) => On_TouchUp(gesture);

    protected override void LaunchFailed()
    {
        launchFailed = true;
        switch (state)
        {
            case CrosslinkState.Accessible:
                Log.Info("CrosslinkState says the other app is accessible but the launch failed.");
                break;
            case CrosslinkState.NoInternet:
                Log.Info("No internet, should display error panel");
                ParentsPanelController.instance.SetActive(ParentsPanelController.PanelSize.large, noInternetIcon, noInternetText,
                    noInternetVO);
                break;
            case CrosslinkState.NotInstalled:
                Log.Info("Other not installed, should display error panel");
                ParentsPanelController.instance.SetActive(ParentsPanelController.PanelSize.large, notInstalledIcon, notInstalledText,
                    notInstalledVO);
                break;
        }
    }

    static bool InternetAccessCheck() => Platform.Device.IsOnline;

    void On_TouchStart(Gesture gesture) => go = gesture.Picked;

    void On_TouchUp(Gesture gesture)
    {
        if (gesture.UnderFinger == go && go == GameObject) LaunchOtherApp();
    }

    void ChangeStateAppearance()
    {
        accessibleGO.IsActive = state == CrosslinkState.Accessible;
        notAccessibleGO.IsActive = state != CrosslinkState.Accessible;
    }
}
