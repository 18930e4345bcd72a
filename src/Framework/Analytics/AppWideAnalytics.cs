namespace Mox.Kaprio.App;

/// <summary>Measures how long a child stays in each state.</summary>
public sealed class AppWideAnalytics
{
    [Flags]
    public enum EAutoTrackedAnalytics { StatePlaytime = 1 }
}
