namespace Pao.Goos;

/// <summary>A stone that rolls along its groove, pushed by goos. At the groove's end it stays for good.</summary>
[Requires(typeof(SliderJoint2D))]
public sealed class StoneScript : Component
{
    public float radius = 0.95f;

    /// <summary>As often round as fits its groove, so that its face is upright at both ends. Else it slides.</summary>
    public bool rolls = true;
    public required GameObject look;
    public Vector2 end;
    public required Clip endSound;

    const float There = 0.15f;

    /// <summary>Degrees by which it turns for each unit that it is pushed along.</summary>
    Vector2 turn;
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

    protected override void Start()
    {
        lastPlace = Position;
        if (!rolls) return;
        Vector2 groove = end - Position.ToVector2();
        float turns = MathF.Round(groove.Length() / (MathF.Tau * radius)) * (groove.X < 0 ? 1 : -1);
        turn = 360 * turns * groove / groove.LengthSquared();
    }

    protected override void Update()
    {
        look.LocalAngle += Vector2.Dot((Position - lastPlace).ToVector2(), turn);
        lastPlace = Position;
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
