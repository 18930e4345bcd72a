namespace Pao.Goos.Castle;

/// <summary>
/// Takes goos round between its arms. Switched on it comes to rest as soon as it has brought somebody to the way out, which is on the
/// right, and never with an arm before it.
/// </summary>
[Requires(typeof(Rigidbody2D))]
sealed class GreatGear : Component
{
    public const int Arms = 3;

    /// <summary>Of the angle between two arms, so much is a free way out.</summary>
    const float Pace = 36, Step = 360f / Arms, Free = 50;

    public Clip? clunk;
    public required AudioSource hum;
    public GameObject[] goos = [];
    public float reach;

    int stops;

    public bool IsResting { get; private set; }

    /// <summary>Somebody can step out.</summary>
    public bool HasBrought => IsResting && Riders().Any(IsBeforeTheWayOut);

    /// <summary>How far the middle between two arms has turned beyond the way out.</summary>
    float Beyond => MathF.IEEERemainder(GameObject.LocalAngle, Step);

    public void Activate() => stops++;

    public void Deactivate()
    {
        stops--;
        if (stops > 0) return;
        IsResting = false;
        hum.Play();
    }

    protected override void Start() => hum.Play();

    protected override void FixedUpdate()
    {
        var body = Need<Rigidbody2D>();
        body.AngularVelocity = IsResting ? 0 : Pace;
        if (stops == 0 || IsResting || MathF.Abs(Beyond) > Free / 2) return;
        if (Riders().Any() && !Riders().Any(IsBeforeTheWayOut)) return;
        (IsResting, body.AngularVelocity) = (true, 0);
        hum.Stop();
        Sound.Play(clunk);
    }

    IEnumerable<Vector3> Riders() => goos.Select(goo => goo.Position - Position).Where(way => way.Length() < reach);

    bool IsBeforeTheWayOut(Vector3 way) =>
        MathF.Abs(MathF.IEEERemainder(MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)) - Beyond, 360)) < Step / 2;
}
