namespace Pao.Goos;

/// <summary>A pump whose gear turns and whose kettle steams until it is stopped.</summary>
public sealed class C21PumpRelayScript : Component, ISignals
{
    public CogSigilScript gearToStop = null!;
    public GameObject steamToDeactivate = null!;

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll([steamToDeactivate]);

    public void StopGear()
    {
        gearToStop.SigilOff();
        steamToDeactivate.Send(Messages.Activate);
    }

    protected override void Start() => gearToStop.SigilOn();
}
