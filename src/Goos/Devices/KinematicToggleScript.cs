namespace Pao.Goos;

/// <summary>A plate for the heavy. While the sturdy goo stands on it, a stone is loose and rolls along its groove.</summary>
public sealed class KinematicToggleScript : Component
{
    const float Pull = 60;

    public StoneScript target = null!;
    public Vector2 downhill;
    public GameObject look = null!;
    public Clip? stamp;

    bool isLoose;

    protected override void Start() => Hold(BodyKind.Static);

    protected override void FixedUpdate()
    {
        if (isLoose && !target.HasArrived) target.Need<Rigidbody2D>().AddForce(downhill * Pull);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo") return;
        Sound.Play(stamp);
        bool isHeavy = other.GameObject.Name == GooKind.Sturdy;
        look.PunchScale(isHeavy ? -0.2f : -0.05f, 0.5f);
        if (!isHeavy) return;
        isLoose = true;
        Hold(BodyKind.Dynamic);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (other.GameObject.Name != GooKind.Sturdy) return;
        isLoose = false;
        Hold(BodyKind.Static);
    }

    /// <summary>Once there, it stays for good.</summary>
    void Hold(BodyKind kind)
    {
        if (target.HasArrived) return;
        var body = target.Need<Rigidbody2D>();
        body.Velocity = Vector2.Zero;
        body.Kind = kind;
    }
}
