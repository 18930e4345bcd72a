using System.Diagnostics;

namespace Pao.Tests;

/// <summary>The program itself, in a process of its own.</summary>
public sealed class ProgramTests : IDisposable
{
    readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    /// <summary>On a screen it would wait until somebody has read its box.</summary>
    [Fact]
    public void Where_no_folder_at_all_can_be_made_the_app_says_so_and_ends()
    {
        using Process app = Start("/dev/null/data", temporary: "/dev/null", display: ":none");
        string errors = app.StandardError.ReadToEnd();
        Assert.Contains("There is no place for the app's files", errors);
        Assert.DoesNotContain("Unhandled", errors);
        app.WaitForExit();
        Assert.Equal(1, app.ExitCode);
    }

    /// <summary>That is where a family looks.</summary>
    [Fact]
    public void The_log_file_tells_of_a_damaged_save()
    {
        Directory.CreateDirectory(folder.File("preferences"));
        File.WriteAllText(folder.File("preferences/values.json"), "{ \"Ints\": { \"stars\": 3");
        VirtualScreen.StartIfNeeded();
        using Process app = Start(folder.Path, temporary: folder.Path);
        bool isTold = SpinWait.SpinUntil(
            () => File.Exists(folder.File("log.txt")) && File.ReadAllText(folder.File("log.txt")).Contains("set aside as"),
            TimeSpan.FromSeconds(30));
        app.Kill();
        app.WaitForExit();
        Assert.True(isTold);
    }

    /// <summary>On Windows it never can, since the log in it is still open.</summary>
    [Fact]
    public void The_app_ends_well_though_the_folder_of_this_run_cannot_be_deleted()
    {
        VirtualScreen.StartIfNeeded();
        using Process app = Start("/dev/null/data", temporary: folder.Path);
        string[] saves = [];
        SpinWait.SpinUntil(() => (saves = Directory.GetFiles(folder.Path, "values.json", SearchOption.AllDirectories)).Length > 0,
            TimeSpan.FromSeconds(30));
        string passing = Path.GetDirectoryName(Path.GetDirectoryName(Assert.Single(saves)))!;
        Directory.Delete(passing, recursive: true);
        File.WriteAllText(passing, "This is no folder.");
        Process.Start("kill", ["-TERM", $"{app.Id}"]).WaitForExit();
        Assert.DoesNotContain("crashed", app.StandardError.ReadToEnd());
        app.WaitForExit();
        Assert.Equal(0, app.ExitCode);
    }

    /// <summary>On a screen that can't draw. Where it has fonts, a box says so until somebody presses its button.</summary>
    [Fact]
    public void The_computer_can_shut_down_while_the_app_says_what_is_missing()
    {
        using Process screen = WindowTests.StartScreen("1366x768x24 -extension GLX", out string display);
        using Process app = Start(folder.Path, temporary: folder.Path, display);
        while (app.StandardError.ReadLine() is { } line && !line.Contains("needs a driver")) { }
        Thread.Sleep(500); // until the box stands
        Process.Start("kill", ["-TERM", $"{app.Id}"]).WaitForExit();
        bool hasEnded = app.WaitForExit(TimeSpan.FromSeconds(10));
        screen.Kill();
        Assert.True(hasEnded);
        // The box belongs to a copy of the process, which holds on to what both write to.
        Task<string> rest = app.StandardError.ReadToEndAsync();
        Assert.True(SpinWait.SpinUntil(() => rest.IsCompleted, TimeSpan.FromSeconds(10)), "The box should end with the screen.");
    }

    static Process Start(string data, string temporary, string? display = null)
    {
        var start = new ProcessStartInfo("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "Pao.Play.dll"), "--data", data])
        {
            RedirectStandardError = true,
            Environment = { ["TMPDIR"] = temporary },
        };
        if (display is not null) WindowTests.Show(start, display);
        return Process.Start(start)!;
    }
}
