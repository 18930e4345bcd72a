namespace Pao.Goos;

/// <summary>
/// A campfire that only the gooey goo puts out, and that tells when it is out. It wakes again unless somebody sits on it.
/// </summary>
[Requires(typeof(FlameScript2))]
public sealed class FlameBonfireScript : Component, ISignals
{
    const float Puff = 900;

    public List<GameObject> targets = [];
    public GameObject look = null!;

    FlameScript2 flame = null!;
    bool wasLit = true;

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    protected override void Awake() => flame = Need<FlameScript2>();

    protected override void Update()
    {
        if (wasLit == flame.isLit) return;
        wasLit = flame.isLit;
        targets.Send(wasLit ? Messages.Deactivate : Messages.Activate);
    }

    /// <summary>Whom it doesn't fear it puffs back.</summary>
    protected override void OnTriggerStay2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (!flame.isLit || goo.Tag != "Goo" || goo.Name == GooKind.Gooey) return;
        goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * Puff);
        if (Get<AudioSource>() is not { IsPlaying: false } voice) return;
        voice.Play();
        look.PunchScale(0.15f, 0.6f);
    }
}
