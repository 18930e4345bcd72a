namespace Mox.Kaprio.Analytics;

/// <summary>Where page views are reported.</summary>
public static class AdobeAnalytics
{
    /// <summary>Hears every page view with its context data.</summary>
    public static event Action<string, Dictionary<string, string>>? OnTrackStateEvent;

    /// <summary>Does nothing while the app-wide systems aren't up.</summary>
    public static void TrackState(string eventName)
    {
        if (AppWideOldAdobeAnalytics.Instance != null) AppWideOldAdobeAnalytics.Instance.TrackState(eventName);
    }

    internal static void Tell(string pageName, Dictionary<string, string> contextData) =>
        OnTrackStateEvent.InvokeWithCatch(pageName, contextData);
}
