namespace Pao.Rooms.Attic;

/// <summary>
/// A pillow to be thrown. While a finger carries it, it passes by the others; let go, it flies on as the finger moved. A tap or a hard
/// landing squashes it.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(PolygonCollider2D)), Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class Pillow : Component
{
    /// <summary>Pillows meet each other and their floor, and nothing else.</summary>
    public const int Layer = 9;

    /// <summary>How far from the camera the finger's point is looked up.</summary>
    const float Distance = 11;

    /// <summary>Speed for the last step of the finger, and the most of it: whoever is in a hurry wants to see it land.</summary>
    const float Throw = 25, FastestThrow = 11;

    const float HardHit = 8, Underworld = -40, SquashTime = 0.8f;

    const string Squeezed = "Collision";

    /// <summary>What is seen of it. It is squashed alone, so that the pile beside it stays calm.</summary>
    public required SpriteRenderer cover;

    /// <summary>Feathers, which fly upwards however the pillow lies.</summary>
    public required GameObject collisionAnimation;

    public required PillowController pillowController;

    Vector3 origPos, offset, prevPos, newPos, posDiff;
    bool isAnimating, timelineIsAnimating, doThrow;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();
    Collider2D Collider => field ??= Need<Collider2D>();
    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsDragged { get; private set; }

    public void OnDragStart(Gesture gesture)
    {
        IsDragged = true;
        offset = Camera.Main!.ScreenToWorld(gesture.StartPosition, Distance) - Position;
        prevPos = newPos = Position;
        Collider.Enabled = false;
        Body.Kind = BodyKind.Kinematic;
        Body.Velocity = Vector2.Zero;
        Body.AngularVelocity = 0;
        pillowController.ReorderPillows(this);
    }

    public void OnDrag(Gesture gesture) => UpdatePos(gesture);

    public void OnDragEnd(Gesture gesture)
    {
        IsDragged = false;
        (posDiff, doThrow) = (newPos - prevPos, true);
    }

    public void OnTap() => Squash();

    public void ResetAnimation() => isAnimating = false;

    /// <summary>The feathers have landed.</summary>
    public void ResetTimelineAnimation() => timelineIsAnimating = false;

    protected override void Awake() => origPos = LocalPosition;

    /// <summary>Its animations end when the room is left.</summary>
    protected override void OnDisable()
    {
        cover.StopTweens();
        cover.LocalScale = Vector3.One;
        isAnimating = timelineIsAnimating = false;
    }

    protected override void FixedUpdate()
    {
        if (doThrow) throwPillow(posDiff);
        if (!IsDragged && timelineIsAnimating) CompensateAnimationRotation();
        if (Position.Y < Underworld) ResetPillow();
    }

    protected override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.RelativeVelocity.Length() > HardHit) Squash();
    }

    void UpdatePos(Gesture gesture)
    {
        prevPos = newPos;
        newPos = (gesture.WorldPoint(Distance) - offset) with { Z = Position.Z };
        Position = pillowController.KeepInside(newPos, Collider.Bounds.Size / 2);
    }

    void throwPillow(Vector3 diff)
    {
        doThrow = false;
        Collider.Enabled = true;
        Body.Kind = BodyKind.Dynamic;
        Body.Velocity = Vector2.Zero;
        Body.AngularVelocity = 0;
        Vector2 throwForce = new Vector2(diff.X, diff.Y) * Throw;
        float speed = throwForce.Length() / Body.Mass;
        Body.AddImpulse(speed > FastestThrow ? throwForce * (FastestThrow / speed) : throwForce);
    }

    void CompensateAnimationRotation() => collisionAnimation.Angle = 0;

    void ResetPillow() => LocalPosition = origPos;

    void Squash()
    {
        if (isAnimating || IsDragged) return;
        isAnimating = true;
        cover.LocalScale = new Vector3(1, 0.8f, 1);
        cover.ScaleTo(Axis.Y, 1, SquashTime, Ease.OutElastic).Then(this, nameof(ResetAnimation));
        if (!timelineIsAnimating)
        {
            timelineIsAnimating = true;
            Animator.Trigger(Squeezed);
        }
        Audio.Play();
    }
}
