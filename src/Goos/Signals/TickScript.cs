namespace Pao.Goos;

/// <summary>Beats time for as long as the level runs, or until it is switched off.</summary>
public sealed class TickScript : Component, ISignals
{
    public required List<GameObject> targets;
    public float interval = 3;
    public Clip? tick;

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    protected override void Start() => StartRoutine(Beat());

    IEnumerator<Wait> Beat()
    {
        while (isActive)
        {
            yield return Wait.Seconds(interval);
            Sound.Play(tick);
            targets.Send(Messages.Activate);
        }
    }

    // No scene sets this.
    public bool isActive = true;
}
