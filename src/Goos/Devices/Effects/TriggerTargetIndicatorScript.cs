namespace Pao.Goos;

/// <summary>A spark that flies from its button to what the button opens, leaves a trail, and waits at the button again.</summary>
public sealed class TriggerTargetIndicatorScript : Component
{
    const float LongestFlight = 3;

    public GameObject? target;
    public required Rigidbody2D body;
    public required ParticleSystem particles;

    Vector3 home;
    double start;
    bool seekTheTarget;

    Vector2 Middle => target?.Get<Collider2D>()?.Bounds.Center ?? target?.Position.ToVector2() ?? default;

    public void SeekOn()
    {
        Reset();
        (seekTheTarget, start) = (true, Time.Now);
        particles.Play();
    }

    public void SeekOff() => Reset();

    public void SetTarget(GameObject target) => this.target = target;

    protected override void Start() => home = GameObject.LocalPosition;

    protected override void FixedUpdate()
    {
        if (!seekTheTarget) return;
        Vector2 way = Middle - Position.ToVector2();
        if (target == null || way.Length() < waypointThreshold || Time.Now > start + LongestFlight) Reset();
        else body.AddForce(Vector2.Normalize(way) * forceMultiplier);
    }

    void Reset()
    {
        seekTheTarget = false;
        particles.Stop();
        (GameObject.LocalPosition, body.Velocity) = (home, Vector2.Zero);
    }

    // No scene sets these.
    public float forceMultiplier = 90;

    /// <summary>So near it has arrived.</summary>
    public float waypointThreshold = 0.5f;
}
