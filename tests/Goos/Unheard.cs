using Pao.Goos;

namespace Pao.Tests;

static class Unheard
{
    /// <summary>Every name that a device of the open scenes will send must be answered where it goes.</summary>
    public static string[] Messages() =>
    [
        .. from device in World.Scenes.FindAll<Component>(includeInactive: true).OfType<ISignals>()
           from signal in device.Signals
           where !signal.IsHeard
           select $"{device} sends '{signal.Message}' to {signal.Target}, which doesn't hear it",
    ];
}
