namespace Pao.Goos;

/// <summary>It drips from the leaves: here sticky's candle goes out.</summary>
public sealed class TurnOffFire : Component
{
    const float Beat = 0.35f;

    public ParticleSystem drops = null!;

    protected override void Start() => CallRepeatedly(nameof(Drip), Beat, Beat);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Sticky) return;
        foreach (GameObject carried in other.GameObject.Children) carried.Send(Messages.LightOff, required: false);
    }

    void Drip() => drops.Emit(2);
}
