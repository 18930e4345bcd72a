namespace Pao.Goos;

/// <summary>Where a goo is held. Pulls its body after the grabber, and its skin a little farther.</summary>
public sealed class TouchHandleScript : Component
{
    const float Reach = 3, HighestSpeed = 3;

    /// <summary>Faces turn only when it flies so fast, and so much of the way in a step.</summary>
    const float TurningSpeed = 1.5f, Turning = 0.05f;

    /// <summary>A touch that ends sooner, and nearer to where it began, was a poke.</summary>
    const float PokeTime = 0.28f, PokeSlip = 0.7f;

    public float forceMultiplier = 1;
    public float highestSpeed = HighestSpeed;

    /// <summary>The body's drag while a finger holds it; null leaves it as it is.</summary>
    public float? heldDrag;

    /// <summary>
    /// Lets its face turn head over heels in flight, and with <see cref="rotateMesh"/> its skin as well. In levels, which are seen from
    /// above, nobody flies: there a face that lies on its side could no longer be read.
    /// </summary>
    public bool rotateToVelocity, rotateMesh;

    /// <summary>While it is held it glides along everything.</summary>
    public bool disablePhysicsMaterialOnTouch;

    public required Rigidbody2D parentBody;
    public required GooAudioScript audioScript;
    public required EmotionController emotions;
    public required GooMind mind;
    public required GooSkin skin;
    public required GameObject eyes;
    public required MoveStartScript moveEffectObject;

    TouchGrabberScript? touch;
    Vector2 begin;
    float freeDrag;
    double beganAt;
    PhysicsMaterial2D? physMat;
    double ignoredUntil;
    int refusals;

    public bool TouchActive => touch is not null;

    /// <summary>Takes one refusal back. It can be held again once nobody refuses any more.</summary>
    public void AcceptTouch() => refusals = Math.Max(0, refusals - 1);

    /// <summary>The night, a stun and a flight may all refuse at the same time.</summary>
    public void RejectTouch() => refusals++;

    public bool StartTouch(TouchGrabberScript grabber)
    {
        if (refusals > 0 || touch is not null && (!touch.OnlyRests || grabber.OnlyRests)) return false;
        if (touch is not null)
        {
            touch.Yield();
            LetGo();
        }
        (touch, begin, beganAt) = (grabber, grabber.Position.ToVector2(), Time.Now);
        freeDrag = parentBody.Drag;
        parentBody.Drag = heldDrag ?? freeDrag;
        if (disablePhysicsMaterialOnTouch) DisablePhysicsMaterial();
        skin.Dough.Poke(begin - Middle, 0.5f);
        mind.Take(begin);
        audioScript.PlaySound("Touch");
        moveEffectObject.GooTouched();
        emotions.PlayAnimation("selection");
        return true;
    }

    /// <summary>The finger has left.</summary>
    public void TouchStopped()
    {
        if (touch is null) return;
        bool isPoke = Time.Now - beganAt < PokeTime && Vector2.Distance(touch.Position.ToVector2(), begin) < PokeSlip;
        LetGo();
        if (isPoke) mind.Poke(begin - Middle);
    }

    /// <summary>The level takes the goo away from the finger.</summary>
    public void AbandonTouch()
    {
        if (touch is null) return;
        touch.AbandonTouch();
        LetGo();
    }

    /// <summary>It slips out of the hand, which has it back after a moment.</summary>
    public void IgnoreTouchForSeconds(float seconds) => ignoredUntil = Time.Now + seconds;

    /// <summary>One more finger pulls at it. Its body stays with the first.</summary>
    public void Tug(TouchGrabberScript grabber) => Stretch(grabber);

    Vector2 Middle => parentBody.Position.ToVector2();

    protected override void Update()
    {
        if (touch is null) return;
        Stretch(touch);
        mind.Feel(touch.Position.ToVector2());
    }

    protected override void FixedUpdate()
    {
        if (rotateToVelocity) TurnFace();
        if (touch is null || Time.Now < ignoredUntil) return;
        Vector2 forceVector = Shorten(touch.Position.ToVector2() - Middle, Reach);
        parentBody.AddForce(forceVector * (forceMultiplier * 250 * 25 * Time.FixedStep));
        parentBody.Velocity = Shorten(parentBody.Velocity, highestSpeed);
    }

    void LetGo()
    {
        touch = null;
        if (heldDrag is not null) parentBody.Drag = freeDrag;
        if (disablePhysicsMaterialOnTouch) EnablePhysicsMaterial();
        moveEffectObject.GooTouchEnd();
    }

    /// <summary>Feet first, as one falls. On the ground it stands upright again.</summary>
    void TurnFace()
    {
        Vector2 way = parentBody.Velocity;
        float targetRotation = way.Length() > TurningSpeed ? MathHelper.ToDegrees(MathF.Atan2(way.Y, way.X)) + 90 : 0;
        eyes.LocalAngle += MathF.IEEERemainder(targetRotation - eyes.LocalAngle, 360) * Turning;
        if (rotateMesh) skin.GameObject.LocalAngle = eyes.LocalAngle;
    }

    void DisablePhysicsMaterial()
    {
        Collider2D middle = parentBody.Need<Collider2D>();
        physMat ??= middle.Material;
        middle.Material = null;
    }

    void EnablePhysicsMaterial() => parentBody.Need<Collider2D>().Material = physMat;

    /// <summary>The skin sticks to a finger that is ahead of it.</summary>
    void Stretch(TouchGrabberScript grabber)
    {
        Vector2 away = grabber.Position.ToVector2() - Middle;
        skin.Dough.Pull(grabber.number, away, (away.Length() - skin.Extent.X / 2) * 0.6f);
    }

    static Vector2 Shorten(Vector2 v, float length) => v.LengthSquared() > length * length ? Vector2.Normalize(v) * length : v;
}
