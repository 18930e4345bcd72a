namespace Pao.Goos;

/// <summary>Opens while enough of its senders are on.</summary>
public sealed class TriggerGateScript : Component, ISignals
{
    public required List<GameObject> targets;
    public int activationThreshold = 1;

    public int activationCount { get; private set; }

    IEnumerable<Signal> ISignals.Signals =>
        Signal.ToAll(targets).Concat(Signal.ToAll(targets, Messages.Deactivate));

    public void Activate()
    {
        activationCount++;
        if (activationCount >= activationThreshold) targets.Send(Messages.Activate);
    }

    public void Deactivate()
    {
        activationCount--;
        if (activationCount < activationThreshold) targets.Send(Messages.Deactivate);
    }

    public void ChangeThreshold(int value) => activationThreshold = value;

    public void ChangeTarget(GameObject target) => targets[0] = target;
}
