using Mox.Kaprio.App;

namespace Mox.Kaprio;

[Flags]
public enum EAppWideServices { AppWideSystems = 1, AppAnalytics = 2, AppDiagnostics = 4 }

[Flags]
public enum EAppWideActivityFlags { DisableDuringLoading = 1 }

/// <summary>A service that exists once for the whole life of the app, on an object of its own.</summary>
public abstract class AppWideKompoBase : DebuggableKompo
{
    /// <summary>The systems with the lowest priority come up first.</summary>
    public static int LoadPriority => 0;

    /// <summary>The root object it is grouped under; empty for none.</summary>
    public abstract string? Namespace { get; }

    public virtual EAppWideActivityFlags ActivityFlags => 0;

    /// <summary>Runs once, right after it was created.</summary>
    protected internal virtual void AWInstanceInit() { }
}

public abstract class AppWideKompo<T> : AppWideKompoBase where T : AppWideKompo<T>, new()
{
    /// <summary>None before the app-wide systems have come up.</summary>
    public static T? Instance { get; private set; }

    /// <summary>A system that depends on the configuration declares its own.</summary>
    public static bool AWIsEnabled() => true;

    public static AppWideKompoBase AWInit()
    {
        var keeper = new GameObject(typeof(T).Name);
        keeper.SurviveLoads();
        Instance = keeper.Add<T>();
        Instance.AWInstanceInit();
        return Instance;
    }

    protected internal override void AWInstanceInit()
    {
        Log("AWInstanceInit " + typeof(T).FullName);
        if (!ActivityFlags.HasFlag(EAppWideActivityFlags.DisableDuringLoading)) return;
        AppFlowManager.OnLoadingTransitionStart += Rest;
        AppFlowManager.OnLoadingTransitionEnd += GoOn;
    }

    void Rest(AppFlowState? from, AppFlowState to)
    {
        Log($"AW {Name} disabling for loading");
        Enabled = false;
    }

    void GoOn(AppFlowState? from, AppFlowState to)
    {
        Log($"AW {Name} enabling after loading");
        Enabled = true;
    }
}
