namespace Pao.Goos;

/// <summary>Switches its target on and off by itself, round after round, until it is told to stop.</summary>
public sealed class TimerScript : Component, ISignals
{
    public float delayActivationBySeconds = 1, delayDeactivationBySeconds = 1, delayReactivationBySeconds = 1;

    /// <summary>One full round and no more.</summary>
    public bool isLoopOnce;

    /// <summary>It begins as soon as the level does.</summary>
    public bool isActive = true;

    public GameObject target = null!;

    Routine? loop;
    bool isLoopActive;

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate), new Signal(target, Messages.Deactivate)];

    public void Activate()
    {
        isLoopActive = true;
        if (loop is null or { IsDone: true }) loop = StartRoutine(Loop());
    }

    /// <summary>A round that has begun goes on to its end.</summary>
    public void Deactivate() => isLoopActive = false;

    protected override void Start()
    {
        if (isActive) Activate();
    }

    IEnumerator<Wait> Loop()
    {
        while (isLoopActive)
        {
            yield return Wait.Seconds(delayActivationBySeconds);
            if (!isLoopActive) yield break;
            target.Send(Messages.Activate);
            yield return Wait.Seconds(delayDeactivationBySeconds);
            target.Send(Messages.Deactivate);
            if (isLoopOnce) yield break;
            yield return Wait.Seconds(delayReactivationBySeconds);
        }
    }
}
