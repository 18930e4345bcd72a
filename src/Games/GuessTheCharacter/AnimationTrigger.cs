/*
 * Answers a tap with an optional sound, its animation and perhaps a second one as a surprise.
 * Awake settles which animator is used, so it must run before the first OnTap. PlayAudioOnEnd
 * isn't part of that path: an animation calls it by name at a set time, as Acts.OpenBox does.
 */
namespace Pao.Games.GuessTheCharacter;

/// <summary>A thing that moves and sounds when it is tapped, and may have a surprise in it.</summary>
public sealed class AnimationTrigger : Component
{
    public const string Trigger = "TriggerAnimation";

    const int Rarely = 4;

    public Animator? animator, childAnimator;

    /// <summary>The surprise comes only now and then.</summary>
    public bool randomizeChildAnimation;

    public bool randomizeAudioStart, animateOnStart, playAudioOnTap;
    public required Clip audioClipStart;
    public Clip? audioClipEnd;

    public void OnTap()
    {
        if (playAudioOnTap) PlayAudioOnStart();
        Animate();
    }

    public void PlayAudioOnEnd()
    {
        // The flag for the start sound governs this one too, with a chance drawn afresh, so either
        // can come without the other.
        if (!randomizeAudioStart || Chance.OneIn(Rarely)) EventManager.PlayAudio(audioClipEnd);
    }

    protected override void Awake()
    {
        if (animator == null)
        {
            animator = Need<Animator>();
            animator.KeepsState = true;
        }
        if (childAnimator != null) childAnimator.KeepsState = true;
        if (animateOnStart) Animate();
    }

    void Animate()
    {
        animator!.Trigger(Trigger);
        if (childAnimator != null && (!randomizeChildAnimation || Chance.OneIn(Rarely))) childAnimator.Trigger(Trigger);
    }

    void PlayAudioOnStart()
    {
        Log.Info("Play audio on start");
        if (randomizeAudioStart)
        {
            Log.Info("Random..?");
            if (!Chance.OneIn(Rarely)) return;
        }
        Log.Info("All good, playing audio");
        EventManager.PlayAudio(audioClipStart);
    }
}
