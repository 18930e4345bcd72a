namespace Pao.Games.Climbing;

/// <summary>A hand that a child drags from hold to hold, while the other one holds on.</summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(SpriteRenderer)), Requires(typeof(CircleCollider2D))]
public sealed class StretchyLimb : Component
{
    const float Depth = 10;

    /// <summary>How long the arm is when its sound is an octave higher.</summary>
    const float OctaveLength = 6;

    public required Sprite hand, handGrabbing;
    public StretchyLimb otherHand = null!;

    /// <summary>How heavily the hand falls that has missed.</summary>
    public float gravityScale = 1;

    public bool isOverGrabPoint = true, canCollect = true, isGrabbing = true, disableTouch;
    public Vector2 grabPos;

    bool isHeld, isIdle;

    static StretchyCharacterController Body => StretchyCharacterController.instance;

    static StretchyGameController Game => StretchyGameController.instance;

    public bool IsGrabbing => isGrabbing;

    /// <summary>A child leads it somewhere, and doesn't just rest on it.</summary>
    public bool IsLed => isHeld && !isIdle;

    public void OnTouchStart()
    {
        // A child's hand that only lies on the other one leaves it hanging there.
        if (otherHand.isIdle) otherHand.OnTouchUp();
        if (disableTouch || !otherHand.IsGrabbing) return;
        (isGrabbing, isHeld) = (false, true);
        Need<Rigidbody2D>().Kind = BodyKind.Kinematic;
        Need<SpriteRenderer>().Sprite = hand;
        Body.HeadChanger(1);
        Body.stretchAudioSource.Play(Body.stretchAudio);
    }

    public void OnDrag(Gesture gesture)
    {
        Vector3 place = gesture.WorldPoint(Depth);
        // It may have had to wait for the other one.
        if (!isHeld && !gesture.OnlyRests && Vector3.Distance(place, Position) < Need<CircleCollider2D>().Radius) OnTouchStart();
        if (!isHeld || disableTouch) return;
        Position = place;
        isIdle = isOverGrabPoint && gesture.OnlyRests;
        Body.stretchAudioSource.Pitch = 1 + Vector3.Distance(Body.Position, Position) / OctaveLength;
    }

    public void OnTouchUp()
    {
        if (!isHeld) return;
        isHeld = isIdle = false;
        if (isOverGrabPoint)
        {
            Position = new Vector3(grabPos, 0);
            Hold();
            Body.audioSource.Play(Body.grabAudio);
        }
        else Fall();
        Relax();
    }

    public void SetDisableDragging(bool isDisabled)
    {
        Need<CircleCollider2D>().Enabled = otherHand.Need<CircleCollider2D>().Enabled = !isDisabled;
        disableTouch = isDisabled;
    }

    /// <summary>Whatever it was doing, it hangs where it is now.</summary>
    public void HoldHere()
    {
        isOverGrabPoint = true;
        Reset();
        Hold();
    }

    protected override void Start() => Reset();

    protected override void OnDisable() => Reset();

    protected override void OnTriggerStay2D(Collider2D other)
    {
        if (otherHand.isHeld || !IsHold(other)) return;
        isOverGrabPoint = true;
        grabPos = new Vector2(other.Position.X, other.Position.Y);
    }

    protected override void OnTriggerExit2D(Collider2D other)
    {
        if (IsHold(other)) isOverGrabPoint = false;
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        // The second hand may come to the top too.
        if (other.GameObject.Tag == "Finish" && Game.gameState != StretchyGameController.GameState.ending)
        {
            Game.gameState = StretchyGameController.GameState.ending;
            Relax();
            Game.EndEvent.Raise();
        }
        else if (other.GameObject.Tag == "Collectable" && canCollect)
        {
            Body.audioSource.PlayOneShot(Chance.Pick(Body.collectAudio.audioClips)); // beside the creak of the hold that it grabs
            Game.score++;
            Game.UpdateScore();
            other.GameObject.IsActive = false;
        }
    }

    static bool IsHold(Collider2D other) => other.Name.Contains("Grab");

    static void Relax()
    {
        Body.stretchAudioSource.Stop();
        Body.HeadChanger(0);
    }

    void Reset()
    {
        Need<SpriteRenderer>().Sprite = handGrabbing;
        grabPos = new Vector2(Position.X, Position.Y);
        (disableTouch, isGrabbing, isHeld, isIdle) = (false, true, false, false);
    }

    void Hold()
    {
        var body = Need<Rigidbody2D>();
        (body.Kind, body.Freeze, body.Velocity) = (BodyKind.Kinematic, Freeze2D.All, Vector2.Zero);
        isGrabbing = true;
        Need<SpriteRenderer>().Sprite = handGrabbing;
    }

    void Fall()
    {
        var body = Need<Rigidbody2D>();
        (body.Kind, body.GravityScale, body.Freeze) = (BodyKind.Dynamic, gravityScale, Freeze2D.None);
        isGrabbing = false;
    }
}
