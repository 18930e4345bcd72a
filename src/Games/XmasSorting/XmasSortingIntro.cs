namespace Pao.Games.XmasSorting;

/// <summary>A snowflake falls on the nose of a fir that was so proud of its clothes. The last page is the game.</summary>
[Requires(typeof(AudioSource)), Requires(typeof(AnimationPlayer))]
public sealed class XmasSortingIntro : IntroOutroBase
{
    public static readonly Animation Story = new Animation("story")
        .At(0.2f, nameof(PlayAudioVO_1))
        .Move("snowflake", (0, 1.6f, 7), (1, 0.6f, 4.6f), (1.9f, -0.5f, 2.2f), (2.6f, 0, 0)).Rotate("snowflake", (0, 0), (2.6f, 200))
        .At(2.7f, nameof(NextScene))
        .At(4.6f, nameof(StartGame));

    public required Clip introVO_1;

    public required Fir fir;

    public void Play() => Need<AnimationPlayer>().Play();

    public override void NextScene()
    {
        base.NextScene();
        fir.BreatheIn();
    }

    public override void StartGame()
    {
        Need<AnimationPlayer>().Stop();
        CancelCalls(nameof(ActivateSkip));
        skipButton!.IsActive = false;
        base.StartGame();
        Need<AudioSource>().Stop();
    }

    public void PlayAudioVO_1() => Need<AudioSource>().PlayOneShot(introVO_1);
}
