namespace Pao.Goos;

/// <summary>The first goo that comes by sets something in motion, or so many signals at once.</summary>
public sealed class PlayAnimationOnEnter : Component
{
    public AnimationPlayer? animated;

    /// <summary>Moves instead, and growls.</summary>
    public GameObject? grumlo;

    public string animationName = "";
    public Clip? sound;
    public int requiredNumberOfActivations;

    /// <summary>Only others tell it that somebody comes.</summary>
    public bool useCollidersInChildren;

    int activationCount;

    public bool hasPlayed { get; private set; }

    public SceneEvent OnPlay { get; } = new();

    public void Activate()
    {
        activationCount++;
        if (activationCount == requiredNumberOfActivations) PlayAnimation();
    }

    public void Deactivate() => activationCount--;

    public void PlayAnimation()
    {
        if (hasPlayed) return;
        hasPlayed = true;
        if (animated != null) animated.Play(animationName);
        grumlo.Send(Messages.PlayMoveAnimation, animationName);
        Sound.Play(sound);
        OnPlay.Invoke();
    }

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (!useCollidersInChildren && GooKind.IsName(other.GameObject.Name)) PlayAnimation();
    }
}
