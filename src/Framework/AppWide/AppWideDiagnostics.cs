namespace Mox.Kaprio.App;

/// <summary>Decides how much of the framework's log is written.</summary>
public sealed class AppWideDiagnostics : AppWideKompo<AppWideDiagnostics>
{
    public enum ELogLevel { VERBOSE = 0, RELEASE = 1, EXCEPTIONS = 2 }

    public override bool DebugThisClass => false;

    public override string Namespace => "Debug";

    public ELogLevel LogLevel { get; set; } = ELogLevel.RELEASE;

    public static new bool AWIsEnabled() => AppConfig.Instance.AppWideServices.HasFlag(EAppWideServices.AppDiagnostics);
}
