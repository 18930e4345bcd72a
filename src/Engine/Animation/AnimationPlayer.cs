namespace Pao.Engine;

/// <summary>
/// Plays single animations, where there is no need for an <see cref="Animator"/>'s states: <c>gate.Play("open")</c>.
/// What an animation moved stays where it ended, also when its object is switched off in the middle of it.
/// </summary>
public sealed class AnimationPlayer : Component
{
    [Copied] readonly List<Animation> animations = [];
    [Copied] readonly Dictionary<string, float> speeds = [];
    readonly AnimationTime time = new();
    readonly Queue<Animation> queue = [];
    Puppet? puppet;
    float fadeSeconds, faded;
    bool isLastRound;

    /// <summary>Plays the first one whenever the object is switched on.</summary>
    public bool PlaysByItself { get; set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>The one that plays or played last.</summary>
    public string CurrentAnimation => time.Animation?.Name ?? "";

    /// <inheritdoc cref="AnimatorLayer.NormalizedTime"/>
    public float NormalizedTime => time.Share;

    Puppet Puppet => puppet ??= new Puppet(GameObject, layers: 1);

    /// <summary>The first one is played when no name is given.</summary>
    public AnimationPlayer Add(params Animation[] animations)
    {
        this.animations.AddRange(animations);
        return this;
    }

    /// <summary>Starts it from the beginning; with a fade it blends over from the present pose.</summary>
    public void Play(string? name = null, float fade = 0)
    {
        queue.Clear();
        if (Find(name) is { } animation) Begin(animation, fade);
    }

    /// <summary>Plays it when all before it have ended.</summary>
    public void Queue(string name)
    {
        if (Find(name) is not { } animation) return;
        if (IsPlaying) queue.Enqueue(animation);
        else Begin(animation, 0);
    }

    /// <summary>What loops comes to the end of its present round, and then what is queued follows.</summary>
    public void EndAfterRound() => isLastRound = true;

    /// <summary>Leaves everything as it is now.</summary>
    public void Stop()
    {
        queue.Clear();
        IsPlaying = false;
    }

    public bool IsPlayingNow(string name) => IsPlaying && CurrentAnimation == name;

    /// <summary>In seconds.</summary>
    public float Length(string? name = null) => Find(name)?.Length ?? 0;

    public void SetSpeed(string name, float speed) => speeds[name] = speed;

    protected override void OnEnable()
    {
        if (!PlaysByItself || IsPlaying || animations.Count == 0) return;
        Play();
        Pose(0);
    }

    protected override void OnDisable()
    {
        if (GameObject.IsActiveInHierarchy) return;
        if (IsPlaying) JumpToEnd();
        Stop();
    }

    private protected override void Animate()
    {
        if (!IsPlaying) return;
        time.Move(Time.Delta * speeds.GetValueOrDefault(CurrentAnimation, 1));
        faded += Time.Delta;
        Pose(time.PoseTime, faded >= fadeSeconds ? 1 : Ease.InOutSine.At(faded / fadeSeconds));
        IsPlaying = time.Animation is { IsLooping: true } && !isLastRound || !time.HasReached(1);
        time.CallEvents(GameObject);
        if (!IsPlaying && queue.TryDequeue(out Animation? next)) Begin(next, 0);
    }

    /// <summary>Nobody saw the rest of it. What loops has no end, and stands still.</summary>
    void JumpToEnd()
    {
        do
        {
            if (time.Animation is not { IsLooping: false } animation) return;
            Pose(animation.Length);
            if (queue.TryDequeue(out Animation? next)) Begin(next, 0);
            else return;
        }
        while (true);
    }

    void Pose(float seconds, float fade = 1)
    {
        Puppet.Aim(0, seconds, fade, 1);
        Puppet.Write();
    }

    void Begin(Animation animation, float fade)
    {
        time.Start(animation);
        Puppet.Begin(0, animation, restoreOthers: false);
        (fadeSeconds, faded, isLastRound) = (fade, 0, false);
        IsPlaying = true;
    }

    Animation? Find(string? name)
    {
        Animation? found = name is null ? animations.FirstOrDefault() : animations.Find(animation => animation.Name == name);
        if (found is null) Log.Error($"{this} has no animation '{name}', only: {string.Join(", ", animations)}.", this);
        return found;
    }
}
