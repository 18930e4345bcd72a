namespace Pao.Goos;

/// <summary>A campfire that puffs back whom it doesn't fear, and tells when it is out.</summary>
[Requires(typeof(FlameBonfireScript))]
public sealed class ProudFire : Component, ISignals
{
    const float Puff = 900;

    public List<GameObject> targets = [];
    public required GameObject look;

    bool wasLit = true;

    FlameBonfireScript Flame => field ??= Need<FlameBonfireScript>();

    IEnumerable<Signal> ISignals.Signals => Signal.ToAll(targets);

    protected override void Update()
    {
        if (wasLit == Flame.isLit) return;
        wasLit = Flame.isLit;
        targets.Send(wasLit ? Messages.Deactivate : Messages.Activate);
    }

    protected override void OnTriggerStay2D(Collider2D other)
    {
        GameObject goo = other.GameObject;
        if (!Flame.isLit || goo.Tag != "Goo" || goo.Name == GooKind.Gooey) return;
        goo.Send(Messages.NudgeRaw, Vector2.Normalize((goo.Position - Position).ToVector2()) * Puff);
        if (Get<AudioSource>() is not { IsPlaying: false } voice) return;
        voice.Play();
        look.PunchScale(0.15f, 0.6f);
    }
}
