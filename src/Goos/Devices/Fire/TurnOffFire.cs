namespace Pao.Goos;

/// <summary>Water: here sticky's candle goes out, and campfires if somebody aims it at them.</summary>
public sealed class TurnOffFire : Component
{
    const float Beat = 0.35f;

    public ParticleSystem? drops;

    /// <summary>What it is aimed at.</summary>
    public FlameBonfireScript? bonfireScript;

    public void TurnOffBonfire()
    {
        if (bonfireScript != null) bonfireScript.TurnLightFullyOff();
    }

    protected override void Start()
    {
        if (drops is not null) CallRepeatedly(nameof(Drip), Beat, Beat);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Name == GooKind.Sticky) other.GameObject.BroadcastMessage(Messages.LightOff, required: false);
    }

    void Drip() => drops!.Emit(2);
}
