namespace Pao.Goos;

/// <summary>
/// Puts time between a signal and its target: switches it on and off round after round until it is told to stop, or just once, or only
/// passes signals on a little late.
/// </summary>
public sealed class TimerScript : Component, ISignals
{
    public float delayActivationBySeconds = 1, delayDeactivationBySeconds = 1, delayReactivationBySeconds = 1;

    /// <summary>Else each "on" and each "off" comes through once, after its delay.</summary>
    public bool isLoopingTimer = true;

    /// <summary>One full round and no more, whatever happens meanwhile.</summary>
    public bool isLoopOnce;

    /// <summary>It begins as soon as the level does.</summary>
    public bool startsByItself = true;

    public required GameObject target;

    Routine? loop;
    bool isLoopActive;

    IEnumerable<Signal> ISignals.Signals => [new Signal(target, Messages.Activate), new Signal(target, Messages.Deactivate)];

    public void Activate()
    {
        if (!isActive) return;
        if (!isLoopingTimer && !isLoopOnce)
        {
            StartRoutine(ActivateOnce());
            return;
        }
        isLoopActive = true;
        if (loop is null or { IsDone: true }) loop = StartRoutine(Loop());
    }

    /// <summary>A round that has begun goes on to its end.</summary>
    public void Deactivate()
    {
        if (isLoopOnce) return;
        if (!isActive) target.Send(Messages.Deactivate);
        else if (isLoopingTimer) isLoopActive = false;
        else StartRoutine(DeactivateOnce());
    }

    protected override void Start()
    {
        if (startsByItself) Activate();
    }

    IEnumerator<Wait> ActivateOnce()
    {
        yield return Wait.Seconds(delayActivationBySeconds);
        target.Send(Messages.Activate);
    }

    IEnumerator<Wait> DeactivateOnce()
    {
        yield return Wait.Seconds(delayDeactivationBySeconds);
        target.Send(Messages.Deactivate);
    }

    IEnumerator<Wait> Loop()
    {
        while (isLoopActive)
        {
            yield return Wait.For(ActivateOnce());
            yield return Wait.For(DeactivateOnce());
            if (isLoopOnce) yield break;
            yield return Wait.Seconds(delayReactivationBySeconds);
        }
    }

    // No scene sets this.

    /// <summary>Else it ignores "on" and passes "off" on at once.</summary>
    public bool isActive = true;
}
