namespace Pao.Goos.Castle;

/// <summary>Takes goos round between its arms. Switched on it comes to rest, and never with an arm before the way out.</summary>
[Requires(typeof(Rigidbody2D))]
sealed class GreatGear : Component
{
    public const int Arms = 3;

    const float Pace = 36, Step = 360f / Arms;

    public Clip? clunk;
    public AudioSource hum = null!;

    int stops;

    public bool IsResting { get; private set; }

    public void Activate() => stops++;

    public void Deactivate()
    {
        stops--;
        if (stops > 0) return;
        IsResting = false;
        hum.Play();
    }

    /// <summary>Whether it has brought somebody at this place to the way out, which is on the right.</summary>
    public bool HasBrought(Vector3 place)
    {
        Vector3 way = place - Position;
        float angle = MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X));
        return IsResting && MathF.Abs(MathF.IEEERemainder(angle, 360)) < Step / 2;
    }

    protected override void Start() => hum.Play();

    protected override void FixedUpdate()
    {
        var body = Need<Rigidbody2D>();
        body.AngularVelocity = IsResting ? 0 : Pace;
        float beyond = (GameObject.LocalAngle % Step + Step) % Step;
        if (stops == 0 || IsResting || beyond > Pace * Time.FixedStep) return;
        (IsResting, body.AngularVelocity) = (true, 0);
        hum.Stop();
        Sound.Play(clunk);
    }
}
