using Mox.Kaprio.App;
using Mox.Kaprio.Seasons;
using Mox.Kaprio.Zuzerovavev;
using static Mox.Kaprio.LocalizationUtils;

namespace Pao.Shell.Content;

/// <summary>The app's built-in assets. The program registers them before it loads its first scene.</summary>
public static class AppAssets
{
    /// <summary>Rooms that the hub has in one season only.</summary>
    static readonly Dictionary<string, ETimedEvents> seasonal = new() { ["Assets/Hub/Snowfield.scena"] = ETimedEvents.Winter };

    /// <param name="rooms">The scenes of the hub, from left to right. Without any, its main scene stands alone.</param>
    public static void Register(params IEnumerable<string> rooms)
    {
        SequenceDefinition[] strip = [.. rooms.Select(room => new SequenceDefinition(MakeDefinition(room)))];
        Resources.Add("Preconfigured/AppConfig", () => new AppConfig
        {
            _keptScenes = [new SceneReference("Assets/Boot.scena")],
            _splashSceneRef = new SceneReference("Assets/Splash.scena"),
            _mainScene = new SceneReference("Assets/Hub/Hub.scena"),
            _csmConfig = strip is [] ? null : new ContentSequenceManagerConfigDefinition { _sequences = strip },
            language = ELanguage.SWEDISH,
            _adobeProductName = "pao",
        });
        Resources.Add("Preconfigured/Sequences", () => new ContentSequenceManagerData { contentSequenceAnalyticsPrefab = MakeViewMeter() });
        YearTable.Register();
    }

    static ConditionedSceneDefinition MakeDefinition(string room)
    {
        bool isSeasonal = seasonal.TryGetValue(room, out ETimedEvents season);
        return new()
        {
            _content = new SceneReference(room),
            _isTimedEventLocked = isSeasonal,
            _eventsWhenActive = isSeasonal ? [season] : [],
        };
    }

    /// <summary>A room counts as looked at while its middle is in view.</summary>
    static GameObject MakeViewMeter()
    {
        var meter = new GameObject(nameof(ContentSequenceAnalytics));
        meter.Add<RectTransform>().Size = Vector2.One;
        var analytics = meter.Add<ContentSequenceAnalytics>();
        meter.Add(new TriggerOnMainCameraViewRectTransform { _cameraTestType = ECameraTestType.RealScreen }, trigger =>
        {
            trigger.OnEnterView.Add(analytics, a => a.OnView());
            trigger.OnLeaveView.Add(analytics, a => a.OnHide());
        });
        // Whoever opens a game leaves the room, too.
        meter.Add<GameObjectEvents>().onDisable.Add(analytics, a => a.OnHide());
        return meter;
    }
}
