namespace Pao.Games.Moles;

/// <summary>
/// Tells what has happened, over a blurred picture of the game, which begins as soon as the one who shows it has come to rest.
/// It lies on the layer that it hides in the end, and so ends with it.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class WhackAMoleIntro : Component
{
    /// <summary>The state of <see cref="introAnim"/> for which the game waits.</summary>
    public const string Idle = "Idle";

    public const string SpeechOver = "introSpeechOver";

    const float TimeToLook = 2.5f, FadeStep = 0.05f;

    public required SpriteRenderer blurImage;
    public required Clip introNarration, complaint;
    public required Animator introAnim;
    public required WhackAMoleController wamController;
    public required GameObject skipButton;

    AudioSource Audio => field ??= Need<AudioSource>();

    public bool IsTelling => GameObject.IsActive && Audio.IsPlaying;

    /// <summary>Only the sound is switched off: whoever speaks is heard no more.</summary>
    public void SkipIntro()
    {
        Audio.Enabled = false;
        Leave();
    }

    /// <summary>A child that knocks the hat off at once has understood, and needs no more words.</summary>
    public void Knock()
    {
        Sound.Play(complaint);
        introAnim.GameObject.PunchScale(0.06f, 0.5f);
        Audio.Stop();
    }

    protected override void Start() => StartRoutine(Tell());

    IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(TimeToLook);
        Audio.PlayOneShot(introNarration);
        float alpha = blurImage.Color.A / 255f;
        while (Audio.IsPlaying) yield return Wait.Frame;

        introAnim.Set(SpeechOver, true);
        while (alpha > 0)
        {
            alpha -= FadeStep;
            blurImage.Color = blurImage.Color with { A = (byte)(255 * Math.Max(0, alpha)) };
            yield return Wait.Seconds(FadeStep);
        }
        skipButton.IsActive = false;
        while (introAnim.CurrentState != Idle) yield return Wait.Frame;
        Leave();
    }

    void Leave()
    {
        wamController.GameObject.IsActive = true;
        blurImage.GameObject.Parent!.IsActive = false;
    }
}
