namespace Pao.Racing;

/// <summary>Stands still at first, so that neighbours don't move in step.</summary>
public sealed class AnimationDelayedPlay : Component
{
    /// <summary>At most, if it is random.</summary>
    public float delaySeconds = 1;

    public bool randomizeDelay;

    /// <summary>The state that it begins with; empty for the one it is in.</summary>
    public string animName = "";

    protected override void Start()
    {
        Need<Animator>().Speed = 0;
        CallLater(nameof(Begin), randomizeDelay ? Chance.Float(0, delaySeconds) : delaySeconds);
    }

    void Begin()
    {
        Animator animator = Need<Animator>();
        if (animName != "") animator.Play(animName);
        animator.Speed = 1;
    }
}

/// <summary>Is heard a while after it has come.</summary>
public sealed class AudioDelayedPlay : Component
{
    /// <summary>At most, if it is random.</summary>
    public float delaySeconds = 1;

    public bool randomizeDelay;

    protected override void Start() => Need<AudioSource>().PlayDelayed(randomizeDelay ? Chance.Float(0, delaySeconds) : delaySeconds);
}
