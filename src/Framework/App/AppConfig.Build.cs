namespace Mox.Kaprio.App;

/// <summary>What an automated build may set. In a running app these do nothing.</summary>
public sealed partial class AppConfig
{
    public bool _isRelease, _isContentUnlocked, _hasCheats, _useForcedClock;
    public DateAndTime _forcedClock;

    static bool IsInBuild => Environment.GetEnvironmentVariable("PAO_BUILD") == "true";

    public void SetReleaseBuild(bool on)
    {
        if (IsInBuild) _isRelease = on;
    }

    public void SetHasCheats(bool on)
    {
        if (IsInBuild) _hasCheats = on;
    }

    public void SetContentUnlocked(bool on)
    {
        if (IsInBuild) _isContentUnlocked = on;
    }

    public void SetForcedClock(DateAndTime forcedClock)
    {
        if (IsInBuild) (_useForcedClock, _forcedClock) = (true, forcedClock);
    }

    public void SetBackEnd(string backend)
    {
        if (IsInBuild) _backend = backend;
    }
}
