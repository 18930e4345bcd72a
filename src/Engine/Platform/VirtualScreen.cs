using System.Diagnostics;

namespace Pao.Engine;

/// <summary>A screen in memory, for drawing on a Linux machine without one.</summary>
static class VirtualScreen
{
    /// <summary>Starts it where there is no real one. It ends soon after the process, however that ends.</summary>
    public static void StartIfNeeded()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 }) return;
        var start = new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp -terminate 5")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        Process server = Process.Start(start)!;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => server.Kill();
        server.ErrorDataReceived += (_, _) => { };
        server.BeginErrorReadLine();
        string display = ":" + server.StandardOutput.ReadLine();
        Environment.SetEnvironmentVariable("DISPLAY", display);
        NativeEnvironment.Set("DISPLAY", display);
    }
}
