using Microsoft.Xna.Framework.Input;

namespace Pao.Games.PresentRunner;

/// <summary>
/// Somebody who runs to the right by himself. On the ground he is moved by his speed alone, in the air by gravity; a tap lets him jump, and
/// once more in the air.
/// </summary>
[Requires(typeof(Rigidbody2D)), Requires(typeof(BoxCollider2D)), Requires(typeof(Raycaster))]
public sealed partial class PlayerController : Component
{
    /// <summary>So near the goal no tap counts any more.</summary>
    const float HomeStretch = 8;

    const float LowestPlace = -4, OffGround = 0.1f;

    /// <summary>In units a second.</summary>
    public float xVelocity = 1, maxVelocity = 15;

    public float XAcceleration = 1, jumpForce;

    public LenghtCounter lenghtCounter = null!;
    public TrophyController trophyController = null!;
    public Slider lengthSlider = null!;
    public GameObject cameraTarget = null!, cameraTargetEnd = null!;

    Vector3 startingPosition;
    Raycaster raycaster = null!;
    BoxCollider2D boxCollider2D = null!;
    Rigidbody2D rigidBody = null!;
    PlayerAnimationController animations = null!;
    Routine? endingRoutine;
    bool running = true, jumpFlag, doubleJumpFlag, hasDoubleJumped, endFlag, hasPlayedHitAnimation, hasTouched;

    /// <summary>He ran into something, or fell.</summary>
    public bool IsHit { get; private set; }

    public bool IsGrounded { get; private set; }

    float Remaining => PlatformManager.Instance!.EndLength + startingPosition.X - Position.X;

    bool IsFlying => rigidBody.Kind == BodyKind.Dynamic;

    public void CheckInput()
    {
        if (!UpdateManager.Started) return;
        int fingers = 0;
        foreach (Touch touch in Input.Touches)
            if (!touch.IsOver)
                fingers++;
        if ((Input.IsPressed(Keys.Space) || fingers == 1 && !hasTouched) && Remaining >= HomeStretch)
        {
            hasTouched = true;
            if (IsGrounded) jumpFlag = true;
            else if (!hasDoubleJumped) hasDoubleJumped = doubleJumpFlag = true;
        }
        if (hasTouched && fingers == 0) hasTouched = false;
    }

    public void OnLanding()
    {
        rigidBody.Kind = BodyKind.Kinematic;
        StandAt(raycaster.MinY);
        rigidBody.Velocity = rigidBody.Velocity with { Y = 0 };
        IsGrounded = true;
        animations.ToggleJumpAnimation(false);
        animations.ToggleDoubleJumpAnimation(false);
        bumpSound.Play();
        bumpParticles.Clear();
        bumpParticles.Play();
    }

    public void Jump()
    {
        rigidBody.Kind = BodyKind.Dynamic;
        IsGrounded = jumpFlag = false;
        rigidBody.Velocity = new Vector2(xVelocity, 0);
        rigidBody.AddImpulse(new Vector2(0, jumpForce));
    }

    /// <summary>His physics step.</summary>
    public void Fixed()
    {
        if (running && xVelocity <= maxVelocity)
        {
            xVelocity += XAcceleration * Time.FixedStep;
            animations.IncreaseRunSpeed(XAcceleration * Time.FixedStep / 50);
        }
        if (xVelocity > 20) animations.SetRunSpeed(1);
        if (endFlag) Stop();
        if (!IsHit) Move();
        else if (!hasPlayedHitAnimation) Tumble();
    }

    /// <summary>Shows how it went, a moment after the end.</summary>
    /// <param name="ending">He reached the goal.</param>
    public IEnumerator<Wait> DisplayTrophy(bool ending)
    {
        if (ending) endSound.Play();
        yield return Wait.Seconds(2);
        trophyController.ToVisible(ending);
        yield return Wait.Frame;
    }

    protected override void Start()
    {
        raycaster = Need<Raycaster>();
        boxCollider2D = Need<BoxCollider2D>();
        rigidBody = Need<Rigidbody2D>();
        animations = GameObject.GetInChildren<PlayerAnimationController>()!;
        startingPosition = Position;
    }

    protected override void Update()
    {
        if (Remaining <= HomeStretch && IsGrounded) running = false;
        if (running && !TryToRun()) return;
        lenghtCounter.SetLenght(Position.X - startingPosition.X);
        lenghtCounter.SetLength(lenghtCounter.TravelLength, PlatformManager.Instance!.EndLength, lengthSlider);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.Name == "End") endFlag = true;
    }

    /// <summary>False when that has come to an end.</summary>
    bool TryToRun()
    {
        if (IsHit)
        {
            rigidBody.Kind = BodyKind.Dynamic;
            return false;
        }
        Vector2 half = boxCollider2D.Size / 2;
        if (Position.X >= raycaster.MaxX - half.X || Position.Y < LowestPlace)
        {
            IsHit = true;
            rigidBody.Kind = BodyKind.Dynamic;
            dieSound.Play();
            endingRoutine ??= StartRoutine(DisplayTrophy(false));
            return false;
        }
        float aboveGround = Position.Y - half.Y - raycaster.MinY;
        if (aboveGround <= 0 && IsFlying) OnLanding();
        else if (aboveGround >= OffGround) IsGrounded = false;
        // Gentle hills and roofs carry him up and down.
        else if (IsGrounded) StandAt(raycaster.MinY);
        CheckInput();
        return true;
    }

    void StandAt(float ground) => Position = Position with { Y = ground + boxCollider2D.Size.Y / 2 };

    void Move()
    {
        if (IsGrounded)
        {
            hasDoubleJumped = false;
            rigidBody.Velocity = rigidBody.Velocity with { Y = 0 };
        }
        else rigidBody.Kind = BodyKind.Dynamic;

        if (jumpFlag)
        {
            PlayRandomJumpSound();
            animations.ToggleJumpAnimation(true);
            Jump();
        }
        else if (doubleJumpFlag)
        {
            doubleJumpFlag = false;
            PlayRandomDoubleJumpSound();
            animations.ToggleDoubleJumpAnimation(true);
            Jump();
        }
        else animations.SetFall(rigidBody.Velocity.Y);
        rigidBody.Velocity = rigidBody.Velocity with { X = xVelocity };
    }

    void Stop()
    {
        endingRoutine ??= StartRoutine(DisplayTrophy(true));
        animations.SetEndTrigger();
        xVelocity = 0;
        cameraTarget.LocalPosition = cameraTargetEnd.LocalPosition;
        float falling = IsGrounded ? 0 : rigidBody.Velocity.Y;
        if (!IsGrounded) animations.SetFall(falling);
        rigidBody.Kind = IsGrounded ? BodyKind.Kinematic : BodyKind.Dynamic;
        rigidBody.Velocity = new Vector2(0, falling);
    }

    void Tumble()
    {
        rigidBody.Velocity = Vector2.Zero;
        rigidBody.AddTorque(200);
        rigidBody.AddImpulse(new Vector2(-10, 70));
        hasPlayedHitAnimation = true;
    }
}
