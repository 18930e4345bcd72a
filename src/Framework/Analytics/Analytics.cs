using Mox.Kaprio.App;

namespace Mox.Kaprio.Analytics;

/// <summary>Where games report what a child does: <c>Analytics.Event("minigameCompleted", ("level", 3))</c>.</summary>
public static class Analytics
{
    /// <summary>Hears every event with its payload as the caller gave it.</summary>
    public static event Action<string, IDictionary<string, object?>>? OnAnalyticsEvent;

    /// <summary>Events are only heard in the app, and never sent.</summary>
    public static bool dryRun;

    public static void Log(string message) => LogUtils.Log(message);

    /// <summary>
    /// Entries whose key begins with "adb" are for page views and stay here. Without the app-wide systems nothing is sent.
    /// </summary>
    public static void Event(string eventName, IDictionary<string, object?> eventData)
    {
        var sent = new Dictionary<string, object?>(eventData.Where(entry => !entry.Key.StartsWith("adb", StringComparison.Ordinal)));
        if (!dryRun && AppWideScenaServiceAnalytics.Instance != null) AppWideScenaServiceAnalytics.Instance.Event(eventName, sent);
        OnAnalyticsEvent.InvokeWithCatch(eventName, eventData);
    }

    public static void Event(string eventName, params (string Key, object? Value)[] pairs) =>
        Event(eventName, pairs.ToDictionary(pair => pair.Key, pair => pair.Value));

    /// <param name="eventData">Gets the button's name and the state, unless it has its own.</param>
    public static void ButtonPressed(string customButtonName, IDictionary<string, object?> eventData)
    {
        eventData.AddRecord(AnalyticsConstants.KEY_NAME, customButtonName);
        if (AppFlowManager.Instance != null && AppFlowManager.Instance.CurrentStateIdentifier is { Length: > 0 } state)
            eventData.AddRecord(AnalyticsConstants.KEY_STATE, state);
        Event(AnalyticsConstants.EVENT_BUTTON_PRESSED, eventData);
    }

    public static void ButtonPressed(GameObject go, IDictionary<string, object?> eventData)
    {
        eventData.AddRecord(AnalyticsConstants.KEY_SCENE, go.Scene.Name);
        ButtonPressed(go.Name, eventData);
    }
}
