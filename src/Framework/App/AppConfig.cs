using Mox.Kaprio.Zuzerovavev;
using static Mox.Kaprio.LocalizationUtils;

namespace Mox.Kaprio.App;

/// <summary>The app's one configuration.</summary>
public sealed partial class AppConfig : PreconfiguratedAsseto<AppConfig>
{
    public SceneReference? _splashSceneRef;
    public required SceneReference _mainScene;
    public ContentSequenceManagerConfigDefinition? _csmConfig;

    /// <summary>Never freed; the first one is the boot scene.</summary>
    public required SceneReference[] _keptScenes;

    public ELanguage language = ELanguage.FINNISH;
    public EAppWideServices AppWideServices = (EAppWideServices)int.MaxValue;
    public AppWideAnalytics.EAutoTrackedAnalytics _autoTrackedAnalyticsSettings = (AppWideAnalytics.EAutoTrackedAnalytics)int.MaxValue;
    public string _adobeOrganizationName = "", _adobeProductName = "", _bundleVersion = "", _backend = Environment.MachineName;

    public override bool DebugThisClass => false;

    /// <summary>Without one, the second scene of the list.</summary>
    public SceneReference SplashScene => _splashSceneRef ??= new SceneReference(SceneUtility.GetScenePathByBuildIndex(1));

    public SceneReference MainScene => _mainScene;
    public ContentSequenceManagerConfigDefinition? CSMConfig => _csmConfig;
    public SceneReference[] KeptScenes => _keptScenes;
    public ELanguage Language => language;
    public string Backend => _backend;
    public string BundleVersion => _bundleVersion;
    public string AdobeOrganizationName => _adobeOrganizationName;
    public string AdobeProductName => _adobeProductName;
    public AppWideAnalytics.EAutoTrackedAnalytics AutoTrackedAnalyticsSettings => _autoTrackedAnalyticsSettings;

    /// <summary>False where the setting "developer" is true: then the tools for developers are there.</summary>
    public static bool IsReleaseBuild => !(bool.TryParse(Settings.Get("developer"), out bool isForDevelopers) && isForDevelopers);

    public static string ApplicationVersion => System.Reflection.Assembly.GetEntryAssembly()?.GetName().Version?.ToString(3) ?? "";

    public string VersionString => _bundleVersion == "" ? ApplicationVersion : $"{ApplicationVersion} ({_bundleVersion})";

    public string ShortLanguageIdentifierString => language switch
    {
        ELanguage.FINNISH => "fi",
        ELanguage.SWEDISH => "sv",
        ELanguage.ENGLISH => "en",
        _ => throw new NotImplementedException(language.ToString()),
    };

    public bool HasCheats => false;
    public bool IsContentUnlocked => false;
    public bool UseForcedClock => false;
    public DateAndTime ForcedClock => (DateAndTime)Calendar.Now;
}
