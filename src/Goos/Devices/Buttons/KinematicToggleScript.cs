namespace Pao.Goos;

/// <summary>
/// Holds something fast, and lets it loose while the sturdy goo stands on this, or as long as it is told to. What is loose rolls downhill.
/// </summary>
public sealed class KinematicToggleScript : Component
{
    const float Pull = 60;

    public required Rigidbody2D target;
    public Vector2 downhill;

    /// <summary>It hears signals, and not who stands on it.</summary>
    public bool toggleOnActivation;

    public GameObject? look;
    public Clip? stamp;

    bool isLoose;

    bool HasArrived => target.Get<StoneScript>() is { HasArrived: true };

    public void Activate()
    {
        if (toggleOnActivation) Let(true);
    }

    public void Deactivate()
    {
        if (toggleOnActivation) Let(false);
    }

    protected override void Start() => Let(false);

    protected override void FixedUpdate()
    {
        if (isLoose && !HasArrived) target.AddForce(downhill * Pull);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (toggleOnActivation || other.GameObject.Tag != "Goo") return;
        Sound.Play(stamp);
        bool isHeavy = other.GameObject.Name == GooKind.Sturdy;
        look?.PunchScale(isHeavy ? -0.2f : -0.05f, 0.5f);
        if (isHeavy) Let(true);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (!toggleOnActivation && other.GameObject.Name == GooKind.Sturdy) Let(false);
    }

    /// <summary>A stone that has come to its place stays for good.</summary>
    void Let(bool loose)
    {
        isLoose = loose;
        if (HasArrived) return;
        target.Velocity = Vector2.Zero;
        target.Kind = loose ? BodyKind.Dynamic : BodyKind.Static;
    }
}
