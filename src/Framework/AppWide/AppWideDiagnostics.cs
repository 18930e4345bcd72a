using Mox.Kaprio.Persistence;

namespace Mox.Kaprio.App;

/// <summary>Decides how much of the framework's log is written, and notes for a crash report where the app was.</summary>
public sealed class AppWideDiagnostics : AppWideKompo<AppWideDiagnostics>
{
    readonly int mainThread = Environment.CurrentManagedThreadId;

    /// <summary>Set while an exception is handled: those logged meanwhile are only written.</summary>
    bool NextedCallGuard;

    public delegate void ExceptionHandler(string message, string stackTrace);

    /// <summary>Hears every exception that is logged on the main thread.</summary>
    public static event ExceptionHandler? OnException;

    public enum ELogLevel { VERBOSE = 0, RELEASE = 1, EXCEPTIONS = 2 }

    public override bool DebugThisClass => false;

    public override string Namespace => "Debug";

    public ELogLevel LogLevel { get; set; } = ELogLevel.RELEASE;

    /// <summary>A document of this run could not be written.</summary>
    public TrackedBool SavingHasFailed { get; } = new();

    public static new bool AWIsEnabled() => AppConfig.Instance.AppWideServices.HasFlag(EAppWideServices.AppDiagnostics);

    public void IncludeAnalyticsMeta()
    {
        Log("Including meta.");
        CrashReport.Note("afm_internal_state", DescribeFlow());
        if (SavingHasFailed) CrashReport.Note("data_saving_failed", "true");
    }

    protected override void Awake()
    {
        Log("Woke up!");
        Pao.Engine.Log.Written += HandleEntry;
        PersistentDataEvents.OnSavingFailed += OnSavingFailed;
    }

    protected override void OnDestroy()
    {
        Pao.Engine.Log.Written -= HandleEntry;
        PersistentDataEvents.OnSavingFailed -= OnSavingFailed;
    }

    void OnSavingFailed(object operatedobject, Exception e) => SavingHasFailed.Value = true;

    void HandleEntry(LogEntry entry)
    {
        if (entry.Exception is not { } exception || NextedCallGuard || Environment.CurrentManagedThreadId != mainThread) return;
        NextedCallGuard = true;
        try
        {
            IncludeAnalyticsMeta();
            OnException.DynamicInvokeWithCatch(entry.Text, exception.StackTrace ?? "");
        }
        catch (Exception e)
        {
            // Whoever logs must never fail by it.
            LogException(e);
        }
        NextedCallGuard = false;
    }

    static string DescribeFlow()
    {
        if (AppFlowManager.Instance == null) return "No AFM instance, init not done?";
        if (AppFlowManager.Instance.CurrentState is not { } state) return "No state";
        CrashReport.Note("afm_state", state.Name);
        CrashReport.Note("afm_all_scenes", string.Join(", ", state.ScenePaths));
        CrashReport.Note("afm_state_history", string.Join(", ", AppFlowManager.Instance.RawStateHistory.Select(s => s.Name)));
        return "Not initialized";
    }
}
