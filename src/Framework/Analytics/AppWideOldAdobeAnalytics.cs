using Mox.Kaprio.App;

namespace Mox.Kaprio.Analytics;

/// <summary>Holds the connection to the service that follows page views.</summary>
public sealed class AppWideOldAdobeAnalytics : AppWideKompo<AppWideOldAdobeAnalytics>
{
    public static IPageTracking Service { get; set; } = new AnalyticsFile();

    public override bool DebugThisClass => false;

    public override string Namespace => "Analytics";

    static string PlatformWord => OperatingSystem.IsIOS() ? "ios" : OperatingSystem.IsAndroid() ? "android" : "unknown";

    public void TrackState(string eventName)
    {
        AppConfig config = AppConfig.Instance;
        string product = config.AdobeProductName;
        var contextData = new Dictionary<string, string>
        {
            ["mox.countername"] = eventName,
            ["mox.client"] = $"{PlatformWord}.{product}.{AppConfig.ApplicationVersion}",
            ["mox.vrsProduct"] = "kaprio:" + product,
            ["mox.vrsDevice"] = PlatformWord,
            ["mox.language"] = config.ShortLanguageIdentifierString,
            ["mox.vrsPlatform"] = "mobile",
            ["mox.vrsContent"] = "game",
            ["mox.system"] = "q7scena",
            ["mox.organization"] = config.AdobeOrganizationName,
        };
        Service.TrackState(eventName, contextData);
        AdobeAnalytics.Tell(eventName, new Dictionary<string, string>(contextData));
    }

    protected override void Awake()
    {
        Log("OldAdobeAnalytics up!");
        Service.CollectLifecycleData();
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) Service.PauseCollectingLifecycleData();
        else Service.CollectLifecycleData();
    }
}
