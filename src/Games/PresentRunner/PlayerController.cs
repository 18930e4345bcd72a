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
    public float _xVelocity = 1, _maxVelocity = 15;

    public float XAcceleration = 1, _jumpForce;

    public required LenghtCounter _lenghtCounter;
    public required TrophyController _trophyController;
    public required Slider _lengthSlider;
    public required GameObject _cameraTarget, _cameraTargetEnd;

    Vector3 _startingPosition;
    PlayerAnimationController _playerAnimationController = null!;
    Routine? endingRoutine;
    bool _running = true, _jumpFlag, _doubleJumpFlag, _hasDoubleJumped, _endFlag, _hasPlayedHitAnimation;

    Raycaster Raycaster => field ??= Need<Raycaster>();
    BoxCollider2D BoxCollider => field ??= Need<BoxCollider2D>();
    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    /// <summary>He ran into something, or fell.</summary>
    public bool IsHit { get; private set; }

    public bool IsGrounded { get; private set; }

    float Remaining => PlatformManager.Instance!.EndLength + _startingPosition.X - Position.X;

    bool IsFlying => Body.Kind == BodyKind.Dynamic;

    public void CheckInput()
    {
        if (!UpdateManager.Started || Remaining < HomeStretch) return;
        if (!Input.IsPressed(Keys.Space) && Input.Leading is not { Phase: TouchPhase.Began }) return;
        if (IsGrounded) _jumpFlag = true;
        else if (!_hasDoubleJumped) _hasDoubleJumped = _doubleJumpFlag = true;
    }

    public void OnLanding()
    {
        Body.Kind = BodyKind.Kinematic;
        StandAt(Raycaster.MinY);
        Body.Velocity = Body.Velocity with { Y = 0 };
        IsGrounded = true;
        _playerAnimationController.ToggleJumpAnimation(false);
        _playerAnimationController.ToggleDoubleJumpAnimation(false);
        _bumpSound.Play();
        _bumpParticles.Clear();
        _bumpParticles.Play();
    }

    public void Jump()
    {
        Body.Kind = BodyKind.Dynamic;
        IsGrounded = _jumpFlag = false;
        Body.Velocity = new Vector2(_xVelocity, 0);
        Body.AddImpulse(new Vector2(0, _jumpForce));
    }

    /// <summary>His physics step.</summary>
    public void Fixed()
    {
        if (_running && _xVelocity <= _maxVelocity)
        {
            _xVelocity += XAcceleration * Time.FixedStep;
            _playerAnimationController.IncreaseRunSpeed(XAcceleration * Time.FixedStep / 50);
        }
        if (_xVelocity > 20) _playerAnimationController.SetRunSpeed(1);
        if (_endFlag) Stop();
        if (!IsHit) Move();
        else if (!_hasPlayedHitAnimation) Tumble();
    }

    /// <summary>Shows how it went, a moment after the end.</summary>
    /// <param name="ending">He reached the goal.</param>
    public IEnumerator<Wait> DisplayTrophy(bool ending)
    {
        if (ending) _endSound.Play();
        yield return Wait.Seconds(2);
        _trophyController.ToVisible(ending);
        yield return Wait.Frame;
    }

    protected override void Start()
    {
        _playerAnimationController = GameObject.GetInChildren<PlayerAnimationController>()!;
        _startingPosition = Position;
    }

    protected override void Update()
    {
        if (Remaining <= HomeStretch && IsGrounded) _running = false;
        if (_running && !TryToRun()) return;
        _lenghtCounter.SetLenght(Position.X - _startingPosition.X);
        _lenghtCounter.SetLength(_lenghtCounter.TravelLength, PlatformManager.Instance!.EndLength, _lengthSlider);
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.Name == "End") _endFlag = true;
    }

    /// <summary>False when that has come to an end.</summary>
    bool TryToRun()
    {
        if (IsHit)
        {
            Body.Kind = BodyKind.Dynamic;
            return false;
        }
        Vector2 half = BoxCollider.Size / 2;
        if (Position.X >= Raycaster.MaxX - half.X || Position.Y < LowestPlace)
        {
            IsHit = true;
            Body.Kind = BodyKind.Dynamic;
            _dieSound.Play();
            endingRoutine ??= StartRoutine(DisplayTrophy(false));
            return false;
        }
        float aboveGround = Position.Y - half.Y - Raycaster.MinY;
        if (aboveGround <= 0 && IsFlying) OnLanding();
        else if (aboveGround >= OffGround) IsGrounded = false;
        // Gentle hills and roofs carry him up and down.
        else if (IsGrounded) StandAt(Raycaster.MinY);
        CheckInput();
        return true;
    }

    void StandAt(float ground) => Position = Position with { Y = ground + BoxCollider.Size.Y / 2 };

    void Move()
    {
        if (IsGrounded)
        {
            _hasDoubleJumped = false;
            Body.Velocity = Body.Velocity with { Y = 0 };
        }
        else Body.Kind = BodyKind.Dynamic;

        if (_jumpFlag)
        {
            PlayRandomJumpSound();
            _playerAnimationController.ToggleJumpAnimation(true);
            Jump();
        }
        else if (_doubleJumpFlag)
        {
            _doubleJumpFlag = false;
            PlayRandomDoubleJumpSound();
            _playerAnimationController.ToggleDoubleJumpAnimation(true);
            Jump();
        }
        else _playerAnimationController.SetFall(Body.Velocity.Y);
        Body.Velocity = Body.Velocity with { X = _xVelocity };
    }

    void Stop()
    {
        endingRoutine ??= StartRoutine(DisplayTrophy(true));
        _playerAnimationController.SetEndTrigger();
        _xVelocity = 0;
        _cameraTarget.LocalPosition = _cameraTargetEnd.LocalPosition;
        float falling = IsGrounded ? 0 : Body.Velocity.Y;
        if (!IsGrounded) _playerAnimationController.SetFall(falling);
        Body.Kind = IsGrounded ? BodyKind.Kinematic : BodyKind.Dynamic;
        Body.Velocity = new Vector2(0, falling);
    }

    void Tumble()
    {
        Body.Velocity = Vector2.Zero;
        Body.AddTorque(200);
        Body.AddImpulse(new Vector2(-10, 70));
        _hasPlayedHitAnimation = true;
    }
}
