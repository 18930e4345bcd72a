namespace Pao.Goos;

/// <summary>Flees the light: is pushed away from the sun, harder the farther off it is.</summary>
[Requires(typeof(Rigidbody2D))]
public sealed class ShadowScript : Component
{
    public required GameObject Sun;
    public float moveSpeed = 10;

    protected override void FixedUpdate() =>
        Need<Rigidbody2D>().AddForce((Position - Sun.Position).ToVector2() * (moveSpeed * Time.FixedStep));
}

/// <summary>Wobbles for ever, like a thing that breathes.</summary>
public sealed class SqueezeEffect : Component
{
    const float Speed = 8, Much = 0.1f;

    Vector3 originalScale;

    protected override void Start() => originalScale = LocalScale;

    protected override void Update()
    {
        (float sin, float cos) = MathF.SinCos((float)(Time.UnscaledNow * Speed % MathF.Tau));
        LocalScale = originalScale + new Vector3(Much * sin, Much * cos, 0);
    }
}

/// <summary>Swells and shrinks again, for ever.</summary>
public sealed class SimpleResizeScript : Component
{
    /// <summary>How much larger it gets.</summary>
    public required float targetScale;

    /// <summary>Seconds from one breath to the next.</summary>
    public float loopDuration = 1;

    protected override void Start() => this.ScaleTo(targetScale * LocalScale.X, loopDuration / 2, Ease.InOutSine).PingPong();
}

/// <summary>Sent off, it goes straight on, and at the end of its way it is gone. Switched on again, it can set off anew.</summary>
public sealed class MoveWithVectorScript : Component
{
    /// <summary>In a second, whatever the game's clock does.</summary>
    public required Vector3 movementVector;

    public float distance = 10;

    float distanceTravelled;

    public bool moving { get; private set; }

    public void StartMovement() => moving = true;

    protected override void Update()
    {
        if (!moving) return;
        Vector3 step = movementVector * Time.UnscaledDelta;
        Position += step;
        distanceTravelled += step.Length();
        if (distanceTravelled <= distance) return;
        (moving, distanceTravelled) = (false, 0);
        GameObject.IsActive = false;
    }
}

public sealed class SimpleRotationScript : Component
{
    /// <summary>Degrees a second.</summary>
    public float rotationSpeed = 50;

    protected override void Update() => GameObject.LocalAngle += rotationSpeed * Time.Delta;
}

/// <summary>A face on a wheel: looks straight at the child however the wheel stands.</summary>
public sealed class UprightScript : Component
{
    protected override void LateUpdate() => GameObject.Rotation = Quaternion.Identity;
}

/// <summary>Is always where something else is.</summary>
public class FollowScript : Component
{
    public required GameObject target;

    protected override void LateUpdate() => Position = target.Position;
}

/// <summary>Turns with it as well.</summary>
public sealed class FollowRotation : FollowScript
{
    protected override void LateUpdate()
    {
        base.LateUpdate();
        GameObject.Rotation = target.Rotation;
    }
}

/// <summary>Plays its animation when it is told to.</summary>
[Requires(typeof(AnimationPlayer))]
public sealed class SimpleAnimationScript : Component
{
    public void Activate() => Need<AnimationPlayer>().Play();

    public void Deactivate() { }

    /// <summary>For animations.</summary>
    public void PlaySound(Clip clip) => Sound.Play(clip);
}

/// <summary>A rope, a chain or a line between stars: runs from one thing to the next.</summary>
[Requires(typeof(LineRenderer))]
public sealed class LineRendererScript : Component
{
    public required List<GameObject> points;

    LineRenderer Line => field ??= Need<LineRenderer>();

    protected override void Awake() => Line.UsesWorldSpace = true;

    protected override void LateUpdate()
    {
        Line.Points.Clear();
        foreach (GameObject point in points) Line.Points.Add(point.Position);
    }
}
