namespace Pao.Goos;

/// <summary>A lever in a slot: stays where goos have shoved it.</summary>
[Requires(typeof(SliderJoint2D))]
public sealed class PullSwitchScript : Component, ISignals
{
    const float Near = 0.2f;

    public required List<GameObject> targets;
    public Vector2 start, end;
    public required Clip sound;

    public bool isActivated { get; private set; }

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    /// <summary>Whoever works the same targets from afar: the lever itself stays where it is.</summary>
    public void Activate() => targets.Send(Messages.Activate);

    /// <inheritdoc cref="Activate"/>
    public void Deactivate() => targets.Send(Messages.Deactivate);

    protected override void Update()
    {
        if (Vector2.Distance(Position.ToVector2(), isActivated ? start : end) > Near) return;
        isActivated = !isActivated;
        Sound.Play(sound);
        GameObject.Children[0].PunchScale(0.2f, 0.5f);
        targets.Send(isActivated ? Messages.Activate : Messages.Deactivate);
    }
}
