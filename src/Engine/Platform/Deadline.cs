using System.Diagnostics;

namespace Pao.Engine;

/// <summary>
/// Ends the process whatever still holds it. A device that hangs, such as a sound server, would keep a closed app running unseen, and so
/// the next one from starting.
/// </summary>
static class Deadline
{
    /// <summary>Enough for devices that only are slow.</summary>
    static readonly TimeSpan time = TimeSpan.FromSeconds(3);

    public static void Set() => new Thread(() =>
    {
        Thread.Sleep(time);
        EndNow();
    }) { IsBackground = true }.Start();

    public static void EndNow() => Process.GetCurrentProcess().Kill();
}
