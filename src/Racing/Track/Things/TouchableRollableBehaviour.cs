namespace Pao.Racing;

/// <summary>A ball that runs away from vehicles and fingers. It gets smaller as it rolls, until nothing is left of it.</summary>
[Requires(typeof(MeetsRoadOnly))]
public sealed class TouchableRollableBehaviour : Component, IReusable
{
    const float StartSpeed = 5, Hop = 3.5f, Faster = 1.25f;

    /// <summary>How much of its size it loses for each unit that it rolls.</summary>
    public float distanceSizeFactor = 0.045f;

    public float minimumSize = 0.35f;
    public Clip? tapAudio;

    /// <summary>A template of what is left of it.</summary>
    public GameObject? myDestroyEffect;

    Rigidbody2D body = null!;
    Vector3 home;
    float size;
    bool isRolling;

    public void Tap() => RollAway(StartSpeed);

    public void Reset()
    {
        (isRolling, size) = (false, 1);
        GameObject.IsActive = true;
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        (LocalPosition, LocalScale, GameObject.LocalAngle) = (home, Vector3.One, 0);
        body.Freeze = Freeze2D.All;
    }

    protected override void Awake()
    {
        (body, home) = (Need<Rigidbody2D>(), LocalPosition);
        Reset();
    }

    /// <summary>Its feeler has met somebody.</summary>
    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.IsPlayer()) RollAway(Math.Max(StartSpeed, other.Body!.Velocity.X * Faster));
    }

    protected override void Update()
    {
        if (!isRolling) return;
        size -= MathF.Abs(body.Velocity.X) * Time.Delta * distanceSizeFactor;
        LocalScale = new Vector3(size, size, 1);
        if (size >= minimumSize) return;
        myDestroyEffect.ShowEffect(Position);
        GameObject.IsActive = false;
    }

    void RollAway(float speed)
    {
        if (isRolling) return;
        isRolling = true;
        body.Freeze = Freeze2D.None;
        body.Velocity = new Vector2(speed, Hop);
        Sound.Play(tapAudio);
    }
}
