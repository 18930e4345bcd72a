using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Pao.Goos.Journey;

/// <summary>The game's entrance: all four in a tub, and what they are off to in the app's language.</summary>
public sealed class LogoScene : GameScene
{
    public override string Path => LevelLoadAnimation.PathOf(LevelLoadAnimation.splashScene);

    protected override string Drawing => "logo.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        GameObject logoImageFinnish = stage.Piece("name-fi"), logoImageSwedish = stage.Piece("name-sv"), tub = stage.Piece("tub");
        bool isSwedish = AppConfig.Instance.Language == LocalizationUtils.ELanguage.SWEDISH;
        (isSwedish ? logoImageFinnish : logoImageSwedish).IsActive = false;
        GameObject logo = scene.Add("logo");
        logo.Position = tub.Position;
        var fade = logo.Add(new LogoFade
        {
            faderScript = logo.Add<FaderScript>(),
            logoImage = isSwedish ? logoImageSwedish : logoImageFinnish,
            goos = [.. GooKind.All.Select(kind => stage.Piece(kind.SoundName)).OrderBy(goo => goo.SiblingIndex)],
        });
        foreach (GameObject goo in fade.goos) AddVoice(goo, AudioClipPlayerScript.GigglesOf(goo.Name));
        AddVoice(tub, AudioClipPlayerScript.Giggles);
        logo.Add(new AdhocAnimationSoundScript
        {
            bouncyObject = stage.Piece("bouncy"),
            stickyObject = stage.Piece("sticky"),
            gooeyObject = stage.Piece("gooey"),
            sturdyObject = stage.Piece("sturdy"),
        });
        logo.Add<SplashTransition>();
        scene.Add<PhysicsSettingsAdapter>();
        scene.Add<PatchConversionScript>();
        scene.Add<DisableDevMode>();
        scene.Add<SetFramerateScript>();
        scene.Add<SetQualityScript>();
        MusicControl.Build(scene);
        kit.OnSeen.Add(fade, f => f.Begin());

        void AddVoice(GameObject piece, Clip[] clips)
        {
            piece.SetParent(logo);
            piece.AddOnTap(new AudioClipPlayerScript { clips = clips }, a => a.PlaySound()).GameObject.OnTap(fade, f => f.Hurry());
        }
    }
}

/// <summary>They come up one after another and giggle, while one can read what they are off to.</summary>
public sealed class LogoFade : Component
{
    const float FadeTime = 3, HurriedFade = 0.5f;

    static readonly Animation[] acts =
    [
        new Animation("come up")
            .Show("bouncy", (0, false), (0.2f, true)).Scale("bouncy", (0.2f, 0), (0.7f, 1, Ease.OutBack))
            .Show("gooey", (0, false), (0.9f, true)).Scale("gooey", (0.9f, 0), (1.4f, 1, Ease.OutBack))
            .Show("sticky", (0, false), (1.6f, true)).Scale("sticky", (1.6f, 0), (2.1f, 1, Ease.OutBack))
            .Show("sturdy", (0, false), (2.3f, true)).Scale("sturdy", (2.3f, 0), (2.9f, 1, Ease.OutBack))
            .At(0.3f, nameof(AdhocAnimationSoundScript.PlayBouncySound)).At(1, nameof(AdhocAnimationSoundScript.PlayGooeySound))
            .At(1.7f, nameof(AdhocAnimationSoundScript.PlayStickySound)).At(2.4f, nameof(AdhocAnimationSoundScript.PlaySturdySound)),
        new Animation("splash about")
            .Move("bouncy", Axis.Y, (0, 0), (0.2f, 0.35f, Ease.OutSine), (0.4f, 0, Ease.InSine), (0.8f, 0))
            .Move("gooey", Axis.Y, (0, 0), (0.4f, -0.12f, Ease.InOutSine), (0.8f, 0, Ease.InOutSine))
            .Rotate("sticky", (0, 0), (0.2f, 4), (0.6f, -4), (0.8f, 0))
            .Rotate("sturdy", (0, 0), (0.4f, -2), (0.8f, 0))
            .Loop(),
    ];

    /// <summary>What they are off to, in letters.</summary>
    public required GameObject logoImage;
    public required GameObject[] goos;
    public required FaderScript faderScript;

    AnimationPlayer player = null!;
    bool isInHurry;

    public void Begin()
    {
        if (isInHurry) return;
        player.Play(acts[0].Name);
        player.Queue(acts[1].Name);
        faderScript.StartFadeInImage(logoImage, FadeTime);
    }

    /// <summary>Whoever taps doesn't want to wait, also while the letters fade already.</summary>
    public void Hurry()
    {
        if (isInHurry) return;
        isInHurry = true;
        GameObject.PunchRotation(8, HurriedFade);
        faderScript.StartFadeOutImage(logoImage, HurriedFade);
    }

    public void StartFadeOut(bool isCompleted)
    {
        if (!isInHurry) faderScript.StartFadeOutImage(logoImage, FadeTime);
    }

    protected override void Awake()
    {
        player = GameObject.Add(new AnimationPlayer { PlaysByItself = false }).Add(acts);
        logoImage.Need<SpriteRenderer>().Color = Color.White with { A = 0 };
        foreach (GameObject goo in goos) goo.IsActive = false;
    }

    protected override void OnEnable() => FaderScript.FadeInImageCompleted += StartFadeOut;

    protected override void OnDisable() => FaderScript.FadeInImageCompleted -= StartFadeOut;
}
