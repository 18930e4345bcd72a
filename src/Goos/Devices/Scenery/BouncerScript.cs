namespace Pao.Goos;

/// <summary>Squashes and stretches a thing that hangs on a spring, the more the farther it swings.</summary>
[Requires(typeof(SpringJoint2D))]
public sealed class BouncerScript : Component
{
    const float Much = 0.3f, Push = 14;

    public required GameObject look;

    Vector3 home, originalScale;

    protected override void Start() => (home, originalScale) = (Position, look.LocalScale);

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        Vector2 away = (Position - other.GameObject.Position).ToVector2();
        if (away != Vector2.Zero) Need<Rigidbody2D>().AddForce(Push * Vector2.Normalize(away));
    }

    protected override void Update()
    {
        Vector3 swing = Vector3.Clamp(Position - home, -Vector3.One, Vector3.One);
        look.LocalScale = originalScale * (Vector3.One
            + Much * new Vector3(MathF.Abs(swing.X) - MathF.Abs(swing.Y) / 2, MathF.Abs(swing.Y) - MathF.Abs(swing.X) / 2, 0));
    }
}

/// <summary>Buoys on a rope. They swing aside only for the sturdy goo, and come back when she is gone.</summary>
public sealed class BuoyCurtainScript : Component
{
    public required Collider2D solid;
    public required Clip bump, part;

    readonly List<Collider2D> inTheWay = [];
    bool isHeld, isUntied;

    /// <summary>From now on they swing aside for everybody.</summary>
    public void Activate() => isUntied = solid.IsTrigger = true;

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        bool isSturdy = other.GameObject.Name == GooKind.Sturdy;
        Sound.Play(isSturdy || isUntied ? part : bump);
        if (isSturdy) isHeld = solid.IsTrigger = true;
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name == GooKind.Sturdy) isHeld = false;
    }

    protected override void FixedUpdate()
    {
        if (isHeld || isUntied || !solid.IsTrigger) return;
        solid.OverlapAll(inTheWay, GooLayers.Goos);
        solid.IsTrigger = inTheWay.Count > 0; // nobody gets caught under it
    }
}
