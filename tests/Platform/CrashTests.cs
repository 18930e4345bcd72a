using System.Diagnostics;

namespace Pao.Tests;

public class CrashTests
{
    /// <summary>Else it holds the user's data, and the app can't be started again.</summary>
    [Fact]
    public void A_crashed_app_reports_and_ends_whatever_would_still_hold_it()
    {
        string folder = Directory.CreateTempSubdirectory("pao-crash-").FullName;
        using var process = Process.Start("dotnet", ["exec", typeof(CrashTests).Assembly.Location, "crash", folder]);
        bool hasEnded = process.WaitForExit(TimeSpan.FromSeconds(20));
        if (!hasEnded) process.Kill();
        string report = File.ReadAllText(Path.Combine(folder, "crash.txt"));
        Directory.Delete(folder, recursive: true);
        Assert.True(hasEnded);
        Assert.Contains("Tripped over a toy", report);
    }

    internal static void Crash(string folder)
    {
        DataFolder.Path = folder;
        CrashReport.Enable();
        AppDomain.CurrentDomain.UnhandledException += (_, _) => Thread.Sleep(Timeout.Infinite);
        throw new InvalidOperationException("Tripped over a toy");
    }
}
