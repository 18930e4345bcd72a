using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Persistence;

namespace Pao.Tests;

public sealed class DiagnosticsTests
{
    sealed class Documents : PersistentDataBase<Documents>;

    [Fact]
    public void An_exception_leaves_word_of_where_the_app_was()
    {
        using var app = new AppPlay();
        app.Load("Hub");
        app.Load("Game");
        int heard = 0;
        void Hear(string message, string stackTrace)
        {
            heard++;
            LogUtils.LogException(new InvalidOperationException("another one"));
        }
        AppWideDiagnostics.OnException += Hear;
        LogUtils.LogError("no exception");
        Assert.Equal(0, heard);
        LogUtils.LogException(new InvalidOperationException("broken"));
        AppWideDiagnostics.OnException -= Hear;

        Assert.Equal(1, heard);
        Assert.Equal(3, app.Stage.TakeErrors().Length);
        string report = CrashReport.Describe("crash");
        Assert.Contains("afm_state: Game\n", report);
        Assert.Contains("afm_all_scenes: Assets/Game.scena\n", report);
        Assert.Contains("afm_state_history: Splash, Hub, Game\n", report);

        new Documents().SaveData("/dev/null/document", new object());
        LogUtils.LogException(new InvalidOperationException("again"));
        app.Stage.TakeErrors();
        Assert.Contains("data_saving_failed: true\n", CrashReport.Describe("crash"));
    }

    [Theory]
    [InlineData(AppWideDiagnostics.ELogLevel.VERBOSE, "info warning error exception")]
    [InlineData(AppWideDiagnostics.ELogLevel.RELEASE, "error exception")]
    [InlineData(AppWideDiagnostics.ELogLevel.EXCEPTIONS, "exception")]
    public void The_level_decides_what_the_framework_writes(AppWideDiagnostics.ELogLevel level, string written)
    {
        using var app = new AppPlay();
        AppWideDiagnostics.Instance!.LogLevel = level;
        var entries = new List<string>();
        void Note(LogEntry entry) => entries.Add(entry.Exception?.Message ?? entry.Text.Split('\n')[0]);
        Log.Written += Note;
        LogUtils.Log("info");
        LogUtils.LogWarning("warning");
        LogUtils.LogError("error");
        LogUtils.LogException(new InvalidOperationException("exception"));
        Log.Written -= Note;
        Assert.Equal(written, string.Join(' ', entries));
        app.Stage.TakeErrors();
    }
}
