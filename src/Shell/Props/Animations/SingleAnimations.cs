namespace Pao.Shell;

/// <summary>
/// Plays an animation to its end before it can be started again. The animator knows the trigger
/// <see cref="StartAnimation"/>, which leads to the animation.
/// </summary>
public abstract class SingleAnimation : Component
{
    public const string StartAnimation = "StartAnimation";

    /// <summary>How long it is busy.</summary>
    public required Animation animClip;

    /// <summary>Plays the sound of its object with it.</summary>
    public bool hasAudio;

    bool isAnimating;

    public void ResetTrigger() => isAnimating = false;

    protected void Trigger(Animator? animator)
    {
        if (isAnimating) return;
        isAnimating = true;
        (animator == null ? Need<Animator>() : animator).Trigger(StartAnimation);
        CallLater(nameof(ResetTrigger), animClip.Length);
        if (hasAudio) Need<AudioSource>().Play();
    }

    protected override void OnDisable()
    {
        CancelCalls(nameof(ResetTrigger));
        ResetTrigger();
    }
}

/// <summary>Starts it when a finger comes down on its object.</summary>
public sealed class TriggerSingleAnimation : SingleAnimation, IPointerDown
{
    /// <summary>Null is that of its object.</summary>
    public Animator? anim;

    public void OnPointerDown(Gesture eventData) => Trigger(anim);

    protected override void Awake() => TouchArea.Ensure(GameObject);
}

/// <summary>Starts it when a binding says so.</summary>
public sealed class TriggerAttachedAnimation : SingleAnimation
{
    /// <inheritdoc cref="TriggerSingleAnimation.anim"/>
    public Animator? animator;

    public void TriggerAnimation() => Trigger(animator);
}
