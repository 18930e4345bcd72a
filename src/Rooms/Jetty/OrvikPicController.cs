namespace Pao.Rooms.Jetty;

/// <summary>A picture from which a sleigh drives out for a round.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class OrvikPicController : Component
{
    /// <summary>The animator's trigger.</summary>
    public const string Animate = "animate";

    public Clip? sleighOut, sleighIn, sleighBreak;

    Animator anim = null!;
    AudioSource audio = null!;
    bool isAnimating;

    public void OnClick()
    {
        if (isAnimating) return;
        isAnimating = true;
        anim.Trigger(Animate);
    }

    protected override void Awake() => (anim, audio) = (Need<Animator>(), Need<AudioSource>());

    /// <summary>Who left in the middle of the ride finds the sleigh in its picture.</summary>
    protected override void OnEnable() => isAnimating = false;

    // The animation calls these.
    internal void ResetAnimation() => isAnimating = false;

    internal void PlaySleighOutSound() => Play(sleighOut);

    internal void PlaySleighInSound() => Play(sleighIn);

    internal void PlaySleighBreakSound() => Play(sleighBreak);

    void Play(Clip? sound)
    {
        audio.Clip = sound;
        audio.Play();
    }
}
