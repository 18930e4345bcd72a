namespace Pao.Goos;

/// <summary>A stone that rolls along its groove, pushed by goos. At the groove's end it stays for good.</summary>
[Requires(typeof(SliderJoint2D))]
public sealed class StoneScript : Component
{
    public float radius = 0.95f;

    /// <summary>Else it slides.</summary>
    public bool rolls = true;
    public required GameObject look;
    public Vector2 end;
    public required Clip endSound;

    const float There = 0.15f;

    Vector3 lastPlace;
    bool isLeaving;

    public bool HasArrived { get; private set; }

    public SceneEvent OnArrival { get; } = new();

    /// <summary>It can be moved again, and arrives anew when it comes back.</summary>
    public void Loosen()
    {
        HasArrived = false;
        isLeaving = true;
    }

    protected override void Start() => lastPlace = Position;

    protected override void Update()
    {
        float rolled = Vector3.Distance(Position, lastPlace);
        lastPlace = Position;
        if (rolls) look.LocalAngle -= MathHelper.ToDegrees(rolled / radius);
        bool isThere = Vector2.Distance(Position.ToVector2(), end) < There;
        isLeaving &= isThere;
        if (HasArrived || isLeaving || !isThere) return;
        HasArrived = true;
        Need<Rigidbody2D>().Velocity = Vector2.Zero;
        Need<Rigidbody2D>().Kind = BodyKind.Static;
        Sound.Play(endSound);
        look.PunchScale(0.15f, 0.5f);
        OnArrival.Invoke();
    }
}
