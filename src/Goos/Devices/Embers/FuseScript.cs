namespace Pao.Goos;

/// <summary>Hands the fire on to the next lantern after a breath.</summary>
public sealed class FuseScript : Component, ISignals
{
    public float pace = 0.45f;
    public required GameObject next;

    IEnumerable<Signal> ISignals.Signals => [new Signal(next, Messages.Activate)];

    public void Activate() => CallLater(nameof(Pass), pace);

    void Pass() => next.Send(Messages.Activate);
}
