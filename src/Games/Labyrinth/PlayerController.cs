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

    public required Clip bushCollisionAudio;
    public required ParticleSystem bushSnowParticles;

    Vector3 lastPos, _direction;
    float posCheckTimer;

    Rigidbody3D Body => field ??= Need<Rigidbody3D>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool _isPlayerReady { get; private set; }

    public void OnPlayerReady(Dictionary<string, object>? message) => Free(true);

    public void OnLevelFinished(Dictionary<string, object>? message) => Free(false);

    public bool isMoving()
    {
        if (Vector3.Distance(Position, lastPos) <= 0.01f) return false;
        Audio.Pitch = Chance.Float(0.5f, 1.2f);
        return true;
    }

    protected override void Awake()
    {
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
            if (Audio.IsPlaying) Audio.Stop();
            return;
        }
        _direction = new Vector3(book.Tilt.X + speed_X, 0, book.Tilt.Y + speed_Y);
        posCheckTimer += Time.Delta;
        if (posCheckTimer <= BetweenLooks) return;
        posCheckTimer = 0;
        bool moves = isMoving();
        if (moves && !Audio.IsPlaying) Audio.Play();
        else if (!moves && Audio.IsPlaying) Audio.Stop();
    }

    protected override void FixedUpdate()
    {
        if (!_isPlayerReady) return;
        Body.AddAcceleration(_direction * (forceMultiplier * Time.FixedStep));
        lastPos = Position;
    }

    protected override void OnCollisionEnter3D(Collision3D collision)
    {
        if (collision.Other.GameObject.Tag != "Bush" || collision.RelativeVelocity.Length() <= SpeedToShakeSnowDown) return;
        Sound.Play(bushCollisionAudio, Audio.Volume); // The ball itself falls silent where it stays.
        bushSnowParticles.Stop();
        bushSnowParticles.Position = collision.Point + Vector3.UnitY;
        bushSnowParticles.Play();
    }

    void Free(bool isFree)
    {
        _isPlayerReady = Body.UsesGravity = isFree;
        Body.IsKinematic = !isFree;
        if (!isFree) Body.Velocity = Body.AngularVelocity = Vector3.Zero;
    }
}
