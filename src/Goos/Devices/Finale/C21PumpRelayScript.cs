namespace Pao.Goos;

/// <summary>A pump whose gear turns and whose kettle steams until it is stopped.</summary>
public sealed class C21PumpRelayScript : Component, ISignals
{
    public required GameObject gearToStop, steamToDeactivate;

    IEnumerable<Signal> ISignals.Signals =>
        [new(gearToStop, Messages.SigilOff), new(gearToStop, Messages.StopGearSound), new(steamToDeactivate, Messages.Activate)];

    public void StopGear()
    {
        gearToStop.Send(Messages.SigilOff);
        gearToStop.Send(Messages.StopGearSound);
        steamToDeactivate.Send(Messages.Activate);
    }

    protected override void Start() => gearToStop.Send(Messages.SigilOn);
}
