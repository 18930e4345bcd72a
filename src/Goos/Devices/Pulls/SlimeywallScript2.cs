namespace Pao.Goos;

/// <summary>Slime that holds only the bouncy one back.</summary>
public sealed class SlimeywallScript2 : Component
{
    public float stickyDistance = 1.5f;

    public required Clip squelch;

    GameObject? bouncy;
    bool isHolding;

    protected override void Start() => bouncy = World.Scenes.Find(GooKind.Bouncy);

    protected override void Update()
    {
        if (bouncy == null) return;
        bool isNear = Vector2.Distance(bouncy.Position.ToVector2(), Position.ToVector2()) < stickyDistance;
        if (isNear == isHolding) return;
        isHolding = isNear;
        if (!isNear)
        {
            bouncy.Send(Messages.SetOriginalDrag);
            return;
        }
        bouncy.Send(Messages.SetDrag, slimeDrag);
        Sound.Play(squelch);
    }

    // No scene sets this.

    /// <summary>He can still creep. At 50 each step of physics would take all his speed.</summary>
    public float slimeDrag = 45;
}
