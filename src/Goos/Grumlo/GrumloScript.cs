namespace Pao.Goos;

/// <summary>
/// Huge, shaggy, never washed, and fond of company. He shuffles to where he is wanted, straight through what is in his way, and his growl
/// is his tummy. The smallest goo rides on his head.
/// </summary>
[Requires(typeof(AnimationPlayer)), Requires(typeof(AudioSource))]
public sealed class GrumloScript : Component
{
    const float GrowlSeconds = 0.9f;

    public required Clip[] growlSounds;
    public required Clip giggle, step, snore;
    public required AnimationPlayer reactionAnimation;
    public required GrumloEyeScript eyes;
    public required GameObject belly, smile, growling;
    public bool sleeps;
    public float pace = 4.2f;

    /// <summary>What he does to pass the time.</summary>
    public string[] idle = GrumloMoves.Idle;

    /// <summary>How many seconds more than <see cref="idleFrequency"/> it may be.</summary>
    public float idleMaxDeviation = 4;

    /// <summary>A dance that he knows, move by move.</summary>
    public string[] moveAnimationClips = [];

    readonly List<Vector2> way = [];
    double nextIdleTime;
    int moveAnimatinoIndex;

    AnimationPlayer MoveAnimation => field ??= Need<AnimationPlayer>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsWalking => way.Count > 0;

    /// <summary>Where he will be in the end.</summary>
    public Vector2 Goal => IsWalking ? way[^1] : Position.ToVector2();

    public SceneEvent OnArrival { get; } = new();

    /// <summary>After all that he has been asked before.</summary>
    public void WalkTo(params Vector2[] corners)
    {
        if (!IsWalking)
        {
            MoveAnimation.Play(GrumloMoves.Walk, fade: 0.2f);
            Growl();
        }
        way.AddRange(corners);
    }

    /// <summary>One of his moves by its name, once.</summary>
    public void PlayMoveAnimation(string animationName)
    {
        MoveAnimation.Play(animationName, fade: 0.15f);
        MoveAnimation.Queue(sleeps ? GrumloMoves.Sleep : GrumloMoves.Stand);
        Growl();
    }

    public void Growl()
    {
        if (growlSounds.Length > 0) Audio.PlayOneShot(Chance.Pick(growlSounds));
        belly.PunchScale(0.08f, GrowlSeconds);
        ShowMouth(isOpen: true);
        CancelCalls(nameof(Smile));
        CallLater(nameof(Smile), GrowlSeconds);
        Giggle();
    }

    /// <summary>His next move, once the one on his head sits still.</summary>
    public IEnumerator<Wait> StartMove()
    {
        reactionAnimation.Stop();
        yield return Wait.Until(() => !reactionAnimation.IsPlaying);
        ActuallyMove();
    }

    public void ActuallyMove()
    {
        if (moveAnimatinoIndex >= moveAnimationClips.Length) return;
        MoveAnimation.Play(moveAnimationClips[moveAnimatinoIndex], fade: 0.15f);
        MoveAnimation.Queue(GrumloMoves.Stand);
    }

    /// <summary>This move is over; another time comes the next one.</summary>
    public void StopMove() => moveAnimatinoIndex++;

    public void PlaySound(Clip clip) => Audio.PlayOneShot(clip);

    public void FadeOutGrumloeMusic() => World.Scenes.Find("Music").Send(Messages.FadeOutGrumloeMusic, required: false);

    public void LockDefaultEyes() => eyes.LockDefaultEyes();

    public void SteamHit()
    {
        Growl();
        eyes.GetAngry();
    }

    /// <summary>Whatever is switched on near his ears stirs him, and no more.</summary>
    public void Activate() => Growl();

    public void Deactivate()
    {
    }

    // Called by his animations
    public void Step() => Audio.PlayOneShot(step, 0.7f);

    public void Snore() => Audio.PlayOneShot(snore, 0.6f);

    protected override void Start()
    {
        Rest();
        if (Level.Exists(GameObject.Scene.Name)) DataStorage.SetLastGrumloLocation(GameObject.Scene.Name);
    }

    protected override void FixedUpdate()
    {
        if (!IsWalking) return;
        Vector2 goal = way[0], rest = goal - Position.ToVector2();
        float stride = pace * Time.FixedStep;
        Position = new Vector3(rest.Length() <= stride ? goal : Position.ToVector2() + Vector2.Normalize(rest) * stride, 0);
        if (rest.Length() > stride) return;
        way.RemoveAt(0);
        if (IsWalking) return;
        Rest();
        OnArrival.Invoke();
    }

    protected override void Update()
    {
        if (sleeps || IsWalking || Time.Now < nextIdleTime || !MoveAnimation.IsPlayingNow(GrumloMoves.Stand)) return;
        MoveAnimation.Play(Chance.Pick(idle), fade: 0.15f);
        MoveAnimation.Queue(GrumloMoves.Stand);
        if (Chance.OneIn(4)) React(GrumloMoves.Drum);
        PlanIdle();
    }

    void Rest()
    {
        MoveAnimation.Play(sleeps ? GrumloMoves.Sleep : GrumloMoves.Stand, fade: 0.25f);
        PlanIdle();
    }

    void PlanIdle() => nextIdleTime = Time.Now + idleFrequency + Chance.Float(idleMinDeviation, idleMaxDeviation);

    void Giggle()
    {
        Audio.PlayOneShot(giggle, 0.7f);
        React(GrumloMoves.Giggle);
    }

    void React(string move)
    {
        reactionAnimation.Play(move);
        reactionAnimation.Queue(GrumloMoves.Ride);
    }

    void Smile() => ShowMouth(isOpen: false);

    void ShowMouth(bool isOpen) => (growling.IsActive, smile.IsActive) = (isOpen, !isOpen);

    // No scene sets these.

    /// <summary>Seconds between two things that he does to pass the time, and how many more at least.</summary>
    public float idleFrequency = 3, idleMinDeviation;
}
