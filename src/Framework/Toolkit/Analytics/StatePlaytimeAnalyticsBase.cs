/*
 * Times a stay in an app state and sends it as an analytics event. While enabled, it starts the
 * clock when loading ends (Enter) and reports when the next transition starts (Leave). A pause
 * reports the span so far and resuming starts a new one, so one stay can give several events.
 * Subclasses supply the category entries by overriding CategoryName and SubcategoryName.
 */
using Mox.Kaprio.Analytics;
using static Mox.Kaprio.Analytics.Analytics;

namespace Mox.Kaprio.App.Analytics;

/// <summary>Reports the time spent in its scene's state under a name of its own. Each pause of the app ends one span of time.</summary>
public class StatePlaytimeAnalyticsBase : Component
{
    /// <summary>
    /// -1 has all bits set, so every flag is on unless this is changed.
    /// </summary>
    public EFlags _flags = (EFlags)(-1);

    /// <summary>The event is this and "Playtime". Without it nothing is reported.</summary>
    public string _eventPrefix = "";

    readonly Dictionary<string, object?> defaultPayload = [];

    double timeWhenEnteredState;
    AppFlowState? _lastState;

    [Flags]
    public enum EFlags { AddCategory = 1, AddSubcategory = 2, AddBackParameter = 4 }

    public virtual string? CategoryName => null;

    public virtual string? SubcategoryName => null;

    public bool HasCategory => CategoryName is not null;

    public bool HasSubCategory => SubcategoryName is not null;

    public string EventName => _eventPrefix + "Playtime";

    /// <param name="backPressed">The child returns to where it came from.</param>
    public void ReportDuration(bool backPressed)
    {
        if (string.IsNullOrEmpty(_eventPrefix)) return;
        // A copy, so that the duration and back flag of one report don't stay in the shared
        // defaults.
        var payload = new Dictionary<string, object?>(defaultPayload);
        payload.AddRecord(AnalyticsConstants.KEY_DURATION_IN_SECONDS, Math.Round(Time.UnscaledNow - timeWhenEnteredState, 1));
        if (_flags.HasFlag(EFlags.AddBackParameter)) payload.AddRecord(AnalyticsConstants.KEY_IS_ABANDONED, backPressed);
        Event(EventName, payload);
    }

    protected override void Awake()
    {
        // The names are put into the payload only here, so one that changes after Awake isn't
        // reported.
        if (_flags.HasFlag(EFlags.AddCategory) && HasCategory)
            defaultPayload.AddRecord(AnalyticsConstants.KEY_CATEGORY_NAME, CategoryName);
        if (_flags.HasFlag(EFlags.AddSubcategory) && HasSubCategory)
            defaultPayload.AddRecord(AnalyticsConstants.KEY_SUBCATEGORY_NAME, SubcategoryName);
    }

    protected override void OnEnable()
    {
        AppFlowManager.OnLoadingTransitionStart += Leave;
        AppFlowManager.OnLoadingEnd += Enter;
    }

    protected override void OnDisable()
    {
        AppFlowManager.OnLoadingTransitionStart -= Leave;
        AppFlowManager.OnLoadingEnd -= Enter;
    }

    protected override void OnApplicationPause(bool paused)
    {
        if (paused) ReportDuration(backPressed: false);
        else timeWhenEnteredState = Time.UnscaledNow;
    }

    void Enter(AppFlowState? from, AppFlowState to)
    {
        if (from is null) return;
        _lastState = from;
        timeWhenEnteredState = Time.UnscaledNow;
    }

    void Leave(AppFlowState? from, AppFlowState to)
    {
        // Going to the state it came from counts as back: menu to game to menu gives true, menu to
        // game to shop gives false.
        if (from is not null) ReportDuration(backPressed: _lastState?.Name == to.Name);
    }
}
