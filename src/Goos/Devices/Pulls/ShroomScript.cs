namespace Pao.Goos;

/// <summary>Clings to the sticky goo, stone and all. Taken far enough from home it likes it there, and stays.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ShroomScript : StickyTetherScript
{
    /// <summary>From its home. 0 is a restless one.</summary>
    public float settleDistance = 6;

    /// <summary>Comes along when she pulls.</summary>
    public GameObject? block;

    public required GameObject asleep, awake;
    public ParticleSystem? poof;
    public required Clip settleSound;
    public Clip? crunchSound;

    Vector3 originalposition;

    public bool HasSettled { get; private set; }

    protected override void Start() => originalposition = Position;

    protected override void Update()
    {
        base.Update();
        if (!IsHeld) return;
        float distance = Vector3.Distance(Position, originalposition);
        if (distance >= destroyDistance) KillMe();
        else if (settleDistance > 0 && distance >= settleDistance) Settle();
    }

    public void KillMe()
    {
        DisableTether();
        Sound.Play(crunchSound);
        if (poof is not null)
        {
            poof.GameObject.SetParent(GameObject.Parent);
            poof.Emit(16);
        }
        GameObject.IsActive = false;
        if (block != null) block.IsActive = false;
    }

    void Settle()
    {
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
        Loosen(Need<Rigidbody2D>(), follows);
        if (block != null) Loosen(block.Need<Rigidbody2D>(), follows);
        (asleep.IsActive, awake.IsActive) = (!follows, follows);
        GameObject.PunchScale(0.15f, 0.6f);
    }

    static void Loosen(Rigidbody2D body, bool isLoose)
    {
        body.Kind = isLoose ? BodyKind.Dynamic : BodyKind.Kinematic;
        if (!isLoose) body.Velocity = Vector2.Zero;
    }

    // No scene sets this.

    /// <summary>Dragged so far from home it crumbles, with all it drags along.</summary>
    public float destroyDistance = 20;
}
