namespace Pao.Racing;

/// <summary>A ball that runs away from vehicles. It gets smaller as it rolls, until nothing is left of it. A finger bursts it.</summary>
[Requires(typeof(MeetsRoadOnly))]
public sealed class TouchableRollableBehaviour : ScreenPart, IReusable
{
    const float StartSpeed = 5, Hop = 3.5f, Faster = 1.25f;

    /// <summary>How much of its size it loses for each unit that it rolls.</summary>
    public float distanceSizeFactor = 0.045f;

    public float minimumSize = 0.35f;
    public required Clip tapAudio;

    /// <summary>A template of what is left of it.</summary>
    public required GameObject myDestroyEffect;

    Vector3 home;
    float currentSizePercent;
    bool isRolling;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public void Tap()
    {
        Sound.Play(tapAudio);
        Burst();
    }

    public void Reset()
    {
        (isRolling, currentSizePercent) = (false, 1);
        GameObject.IsActive = true;
        (Body.Velocity, Body.AngularVelocity) = (Vector2.Zero, 0);
        (LocalPosition, LocalScale, GameObject.LocalAngle) = (home, Vector3.One, 0);
        Body.Freeze = Freeze2D.All;
    }

    protected override void Awake()
    {
        home = LocalPosition;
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
        currentSizePercent -= MathF.Abs(Body.Velocity.X) * Time.Delta * distanceSizeFactor;
        LocalScale = new Vector3(currentSizePercent, currentSizePercent, 1);
        if (currentSizePercent < minimumSize) Burst();
    }

    void Burst()
    {
        ShowEffect(myDestroyEffect, Position);
        GameObject.IsActive = false;
    }

    void RollAway(float speed)
    {
        if (isRolling) return;
        isRolling = true;
        Body.Freeze = Freeze2D.None;
        Body.Velocity = new Vector2(speed, Hop);
        Sound.Play(tapAudio);
    }
}
