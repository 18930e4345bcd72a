namespace Pao.Games.Counting;

/// <summary>A short cartoon: how everything that Dovre had harvested so neatly came to lie about. Its timeline calls the hooks.</summary>
[Requires(typeof(AudioSource))]
public sealed class MathSortingIntro : Component
{
    const float WidestView = 6, ZoomTime = 7;

    public static readonly Animation Cartoon = new Animation("cartoon")
        .At(0, nameof(FirstStage))
        .At(0.3f, nameof(PlayAudioVO_1))
        .At(3, nameof(PlayAudioGiggle))
        .At(4, nameof(PlayAudioShake)).Rotate("tower-carrots", (4, 0), (4.3f, 3), (4.7f, -4), (5.1f, 5), (5.5f, -7), (5.9f, 12))
        .Rotate("tower-gums", (4, 0), (4.3f, -3), (4.7f, 4), (5.1f, -5), (5.5f, 7), (5.9f, -12))
        .At(5.6f, nameof(PlayAudioWhoosh))
        .At(5.9f, nameof(SecondStage))
        .At(6.3f, nameof(PlayAudioVO_2))
        .At(8.3f, nameof(PlayAudioVO_3))
        .At(10, nameof(StartGame));

    public required GameObject intro, game, firstScene, secondScene;
    public required Camera introCamera;
    public required Clip giggle, shake, whoosh, introVO_1, introVO_2, introVO_3;
    public required Character host;

    /// <summary>How much the camera sees: from here the view widens.</summary>
    public float fov = 1;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Begins when there is somebody to see it.</summary>
    public void Play()
    {
        if (intro.IsActive) Need<Animator>().Play("Cartoon");
    }

    public void StartGame()
    {
        intro.IsActive = false;
        game.IsActive = true;
        Audio.Stop();
    }

    public void FirstStage() => Show(firstScene, secondScene);

    public void SecondStage()
    {
        Show(secondScene, firstScene);
        host.Show(Feeling.Surprise);
    }

    public void PlayAudioGiggle() => Audio.PlayOneShot(giggle);

    public void PlayAudioWhoosh() => Audio.PlayOneShot(whoosh);

    public void PlayAudioShake() => Audio.PlayOneShot(shake);

    public void PlayAudioVO_1()
    {
        host.Say(introVO_1);
        this.TweenValue(fov, WidestView, ZoomTime, OnCameraUpdate, Ease.OutQuad);
    }

    public void PlayAudioVO_2() => host.Say(introVO_2);

    public void PlayAudioVO_3() => host.Say(introVO_3);

    public void OnCameraUpdate(float newVal) => introCamera.OrthographicSize = fov = newVal;

    protected override void Awake()
    {
        OnCameraUpdate(fov);
        if (Preferences.GetInt(MathChain.IntroDisabled) != 1) return;
        Preferences.SetInt(MathChain.IntroDisabled, 0);
        StartGame();
    }

    static void Show(GameObject shown, GameObject hidden) => (shown.IsActive, hidden.IsActive) = (true, false);
}
