namespace Mox.Kaprio.Analytics;

/// <summary>A service that counts what is used in the app.</summary>
public interface IUsageAnalytics
{
    Task Initialize(string environment);

    /// <summary>What this user has to be asked before anything may be recorded.</summary>
    Task<IReadOnlyList<string>> FindRequiredConsents();

    void AnswerConsent(string identifier, bool agreed);

    void Record(string eventName, IReadOnlyDictionary<string, object?> parameters);
}

/// <summary>A service that follows which pages are viewed, and when the app is in use.</summary>
public interface IPageTracking
{
    void CollectLifecycleData();

    void PauseCollectingLifecycleData();

    void TrackState(string pageName, IReadOnlyDictionary<string, string> contextData);
}
