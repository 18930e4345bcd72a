namespace Pao.Goos;

/// <summary>A heap of leaves. It rustles for everybody, and the bouncy goo scatters it at once.</summary>
public sealed class LeavesOnButton : Component
{
    const float Away = 0.5f;

    public required ParticleSystem leaves;
    public required GameObject look;
    public required Collider2D area;
    public required Clip rustle;

    /// <summary>What lies under it, if it is a button.</summary>
    public TriggerScript2? button;

    public bool IsScattered { get; private set; }

    protected override void Start() => button?.LeafEnter();

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (IsScattered || other.GameObject.Tag != "Goo") return;
        if (other.GameObject.Name == GooKind.Bouncy) Scatter();
        else Rustle();
    }

    public void Rustle()
    {
        if (IsScattered) return;
        Sound.Play(rustle);
        look.ShakeRotation(10, 0.6f);
    }

    void Scatter()
    {
        IsScattered = true;
        area.Enabled = false; // a crystal below can be taken now
        Sound.Play(rustle);
        leaves.Emit(leafAmount);
        look.ScaleTo(1.5f * look.LocalScale, Away, Ease.OutCubic);
        look.FadeTo(0, Away, Ease.OutQuad);
        button?.LeafExit();
        CallLater(nameof(ClearAway), Away);
    }

    void ClearAway() => look.IsActive = false;

    // No scene sets this.
    public int leafAmount = 26;
}
