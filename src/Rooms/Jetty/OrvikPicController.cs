namespace Pao.Rooms.Jetty;

/// <summary>A picture from which a sleigh drives out for a round.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class OrvikPicController : Component
{
    /// <summary>The animator's trigger.</summary>
    public const string Animate = "animate";

    public Clip? sleighOut, sleighIn, sleighBreak;

    bool isAnimating;

    Animator Animator => field ??= Need<Animator>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void OnClick()
    {
        if (isAnimating) return;
        isAnimating = true;
        Animator.Trigger(Animate);
    }

    /// <summary>Who left in the middle of the ride finds the sleigh in its picture.</summary>
    protected override void OnEnable() => isAnimating = false;

    // The animation calls these.
    internal void ResetAnimation() => isAnimating = false;

    internal void PlaySleighOutSound() => Play(sleighOut);

    internal void PlaySleighInSound() => Play(sleighIn);

    internal void PlaySleighBreakSound() => Play(sleighBreak);

    void Play(Clip? sound)
    {
        Audio.Clip = sound;
        Audio.Play();
    }
}
