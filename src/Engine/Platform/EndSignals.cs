using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>
/// All that ends the app from outside: the computer shuts down, its user logs out, the screen goes. Nothing that a child made is lost.
/// </summary>
public sealed class EndSignals : IDisposable
{
    readonly World world;
    readonly PosixSignalRegistration[] heard;
    bool isOver;

    public EndSignals(World world)
    {
        this.world = world;
        heard = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT }.Select(signal =>
            PosixSignalRegistration.Create(signal, EndSoon))];
        XErrors.Handle(screenLost: EndNow);
        WindowsSession.Handle(ended: EndNow);
    }

    /// <summary>From now on there is nothing to save: the system ends the process as any other.</summary>
    public void Dispose()
    {
        isOver = true;
        foreach (PosixSignalRegistration signal in heard) signal.Dispose();
    }

    /// <summary>As if its window had been closed.</summary>
    void EndSoon(PosixSignalContext signal)
    {
        signal.Cancel = true;
        world.RequestQuit();
    }

    /// <summary>No other frame will come. To be called on the thread that plays.</summary>
    void EndNow()
    {
        try
        {
            // What frees pictures in the end may miss the screen once more.
            if (!isOver)
            {
                isOver = true;
                world.Quit();
            }
        }
        finally
        {
            Preferences.Close();
            Deadline.EndNow();
        }
    }
}
