namespace Pao.Goos;

/// <summary>Clings to the sticky goo, stone and all. Taken far enough from home it likes it there, and stays.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ShroomScript : StickyTetherScript
{
    /// <summary>From its home.</summary>
    public float settleDistance = 6;

    public GameObject asleep = null!, awake = null!;
    public Clip? settleSound;

    Vector3 originalposition;

    public bool HasSettled { get; private set; }

    protected override void Start() => originalposition = Position;

    protected override void Update()
    {
        base.Update();
        if (!IsHeld || Vector3.Distance(Position, originalposition) < settleDistance) return;
        HasSettled = true;
        DisableTether();
        Need<Collider2D>().IsTrigger = true; // it ducks, and is in nobody's way
        Sound.Play(settleSound);
    }

    protected override void Stick(Collider2D goo)
    {
        base.Stick(goo);
        Follow(IsHeld);
    }

    protected override void Unstick()
    {
        base.Unstick();
        Follow(false);
    }

    /// <summary>Loose, nobody can shove it.</summary>
    void Follow(bool follows)
    {
        var body = Need<Rigidbody2D>();
        body.Kind = follows ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (!follows) body.Velocity = Vector2.Zero;
        (asleep.IsActive, awake.IsActive) = (!follows, follows);
        GameObject.PunchScale(0.15f, 0.6f);
    }
}
