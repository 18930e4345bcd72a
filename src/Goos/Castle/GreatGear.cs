namespace Pao.Goos.Castle;

/// <summary>
/// Takes goos round between its arms. Switched on it comes to rest, but brings whoever is or comes aboard to the way out first, which is
/// on the right. No arm ever rests before that or before the way in, on the left.
/// </summary>
[Requires(typeof(Rigidbody2D))]
sealed class GreatGear : Component
{
    public const int Arms = 3;

    /// <summary>The least and the most that it rests beyond the way out, or before it.</summary>
    const float Least = 15, Most = 25;
    const float Pace = 36, Step = 360f / Arms;

    public required Clip clunk;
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
        if (stops == 0) GoOn();
    }

    protected override void Start() => hum.Play();

    protected override void FixedUpdate()
    {
        bool isAwaited = Riders().Any() && !Riders().Any(IsBeforeTheWayOut);
        if (isAwaited) GoOn();
        else if (stops > 0 && MathF.Abs(Beyond) is > Least and < Most) Rest();
        Need<Rigidbody2D>().AngularVelocity = IsResting ? 0 : Pace;
    }

    void GoOn()
    {
        if (!IsResting) return;
        IsResting = false;
        hum.Play();
    }

    void Rest()
    {
        if (IsResting) return;
        IsResting = true;
        hum.Stop();
        Sound.Play(clunk);
    }

    IEnumerable<Vector3> Riders() => goos.Select(goo => goo.Position - Position).Where(way => way.Length() < reach);

    bool IsBeforeTheWayOut(Vector3 way) =>
        MathF.Abs(MathF.IEEERemainder(MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)) - Beyond, 360)) < Step / 2;
}
