using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>When the computer shuts down or its user logs out, the app ends as if its window had been closed: nothing is lost.</summary>
public sealed class EndSignals : IDisposable
{
    readonly PosixSignalRegistration[] heard;

    public EndSignals(World world) =>
        heard = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT }.Select(signal =>
            PosixSignalRegistration.Create(signal, context =>
            {
                context.Cancel = true;
                world.RequestQuit();
            }))];

    public void Dispose()
    {
        foreach (PosixSignalRegistration signal in heard) signal.Dispose();
    }
}
