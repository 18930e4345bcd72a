using Mox.Kaprio.Analytics;
using static Mox.Kaprio.Analytics.Analytics;

namespace Mox.Kaprio.App;

/// <summary>Reports how long a child stays in each state, and a page view for each state entered.</summary>
public sealed class AppWideAnalytics : AppWideKompo<AppWideAnalytics>
{
    /// <summary>Real time: when the state was entered, moved on by the time the app rested.</summary>
    double timeWhenEnteredState, pauseStart;

    /// <summary>False while a state is only loaded anew or changes its scenes.</summary>
    bool stateTrulyChanges;

    [Flags]
    public enum EAutoTrackedAnalytics { StatePlaytime = 1 }

    /// <summary>After all others.</summary>
    public static new int LoadPriority => 100;

    public override bool DebugThisClass => false;

    public override string Namespace => "Analytics";

    public static new bool AWIsEnabled() => AppConfig.Instance.AppWideServices.HasFlag(EAppWideServices.AppAnalytics);

    public static bool ShouldAutoTrack(EAutoTrackedAnalytics trackType) =>
        AppConfig.Instance.AutoTrackedAnalyticsSettings.HasFlag(trackType);

    /// <summary>Tells in the payload which level and category the state was, as far as it says so.</summary>
    public static void CheckAndAddStateParams(AppFlowState state, IDictionary<string, object?> stateParameters)
    {
        state.Parameters.CopyValueTo(StateParameter.LEVEL_NUMBER, stateParameters);
        state.Parameters.CopyValueTo(StateParameter.LEVEL_NAME, stateParameters);
        state.Parameters.CopyValueTo(StateParameter.LEVEL_SCENE_NAME, stateParameters);
        state.Parameters.CopyValueTo(StateParameter.CATEGORY_NAME, stateParameters);
    }

    protected override void Awake()
    {
        AppFlowManager.OnLoadingTransitionStart += ReportPlaytime;
        AppFlowManager.OnLoadingEnd += StartTime;
        AppFlowManager.OnLoadingTransitionEnd += ReportPageView;
    }

    protected override void OnDestroy()
    {
        AppFlowManager.OnLoadingTransitionStart -= ReportPlaytime;
        AppFlowManager.OnLoadingEnd -= StartTime;
        AppFlowManager.OnLoadingTransitionEnd -= ReportPageView;
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (!paused) timeWhenEnteredState += Time.UnscaledNow - pauseStart;
        pauseStart = Time.UnscaledNow;
    }

    void ReportPlaytime(AppFlowState? from, AppFlowState to)
    {
        stateTrulyChanges = from?.Name != to.Name;
        if (from is null || !stateTrulyChanges || !ShouldAutoTrack(EAutoTrackedAnalytics.StatePlaytime)) return;

        bool isHub = from.Name == AppConfig.Instance.MainScene.Name;
        if (!isHub && from.Is(FrameworkParameter.IS_FRAMEWORK_STATE)) return;
        var payload = new Dictionary<string, object?>
        {
            [AnalyticsConstants.KEY_CONTENT_NAME] = from.Name,
            [AnalyticsConstants.KEY_DURATION_IN_SECONDS] = Math.Round(Time.UnscaledNow - timeWhenEnteredState, 1),
        };
        CheckAndAddStateParams(from, payload);
        Event(isHub ? "zuzerovavevPlaytime" : AnalyticsConstants.EVENT_MINIGAME_PLAYTIME, payload);
    }

    void StartTime(AppFlowState? from, AppFlowState to)
    {
        if (stateTrulyChanges) timeWhenEnteredState = Time.UnscaledNow;
    }

    void ReportPageView(AppFlowState? from, AppFlowState to)
    {
        if (!stateTrulyChanges) return;
        string? page = to.Name;
        if (to.Parameters.TryGetValue(FrameworkParameter.ADOBE_PAGE_TRACK_POSTFIX, out object? postfix)) page = (string?)postfix;
        if (page is not null)
            AdobeAnalytics.TrackState($"kaprio.{AppConfig.Instance.AdobeProductName}.app.{page.ToLowerInvariant()}");
    }
}
