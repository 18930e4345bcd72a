namespace Pao.Games.Labyrinth;

/// <summary>The ball: rolls where the book is tilted, and rumbles as it goes.</summary>
[Requires(typeof(Rigidbody3D)), Requires(typeof(AudioSource))]
public sealed class PlayerController : Component
{
    const float BetweenLooks = 0.8f, SpeedToShakeSnowDown = 1.5f;

    public required TiltedBook book;

    /// <summary>Times the length of a physics step, this is how fast a fully tilted book speeds the ball up.</summary>
    public float forceMultiplier = 350;

    /// <summary>Pushes the ball besides, as if the book lay askew.</summary>
    public float speed_X, speed_Y;

    public Clip? bushCollisionAudio;
    public required ParticleSystem bushSnowParticles;

    Rigidbody3D _rigidbody = null!;
    AudioSource _audioSource = null!;
    Vector3 lastPos, _direction;
    float posCheckTimer;

    public bool _isPlayerReady { get; private set; }

    public void OnPlayerReady(Dictionary<string, object>? message) => Free(true);

    public void OnLevelFinished(Dictionary<string, object>? message) => Free(false);

    public bool isMoving()
    {
        if (Vector3.Distance(Position, lastPos) <= 0.01f) return false;
        _audioSource.Pitch = Chance.Float(0.5f, 1.2f);
        return true;
    }

    protected override void Awake()
    {
        _rigidbody = Need<Rigidbody3D>();
        _audioSource = Need<AudioSource>();
        lastPos = Position;
        Free(false);
    }

    protected override void OnEnable()
    {
        EventManager.StartListening("PlayerReady", OnPlayerReady);
        EventManager.StartListening("LevelFinished", OnLevelFinished);
    }

    protected override void OnDisable()
    {
        EventManager.StopListening("PlayerReady", OnPlayerReady);
        EventManager.StopListening("LevelFinished", OnLevelFinished);
    }

    protected override void Update()
    {
        if (!_isPlayerReady)
        {
            if (_audioSource.IsPlaying) _audioSource.Stop();
            return;
        }
        _direction = new Vector3(book.Tilt.X + speed_X, 0, book.Tilt.Y + speed_Y);
        posCheckTimer += Time.Delta;
        if (posCheckTimer <= BetweenLooks) return;
        posCheckTimer = 0;
        bool moves = isMoving();
        if (moves && !_audioSource.IsPlaying) _audioSource.Play();
        else if (!moves && _audioSource.IsPlaying) _audioSource.Stop();
    }

    protected override void FixedUpdate()
    {
        if (!_isPlayerReady) return;
        _rigidbody.AddAcceleration(_direction * (forceMultiplier * Time.FixedStep));
        lastPos = Position;
    }

    protected override void OnCollisionEnter3D(Collision3D collision)
    {
        if (collision.Other.GameObject.Tag != "Bush" || collision.RelativeVelocity.Length() <= SpeedToShakeSnowDown) return;
        _audioSource.PlayOneShot(bushCollisionAudio);
        bushSnowParticles.Stop();
        bushSnowParticles.Position = collision.Point + Vector3.UnitY;
        bushSnowParticles.Play();
    }

    void Free(bool isFree)
    {
        _isPlayerReady = _rigidbody.UsesGravity = isFree;
        _rigidbody.IsKinematic = !isFree;
        if (!isFree) _rigidbody.Velocity = _rigidbody.AngularVelocity = Vector3.Zero;
    }
}
