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
        GameObject logo = stage.Piece("logo"), logoImageFinnish = stage.Piece("name-fi"), logoImageSwedish = stage.Piece("name-sv");
        bool isSwedish = AppConfig.Instance.Language == LocalizationUtils.ELanguage.SWEDISH;
        (isSwedish ? logoImageFinnish : logoImageSwedish).IsActive = false;
        LogoFade fade = logo.AddOnTap(new LogoFade
        {
            giggle = scene.Sound("giggle"),
            faderScript = logo.Add<FaderScript>(),
            logoImage = isSwedish ? logoImageSwedish : logoImageFinnish,
        }, f => f.Hurry());
        logo.AddOnTap(new AudioClipPlayerScript { clips = AudioClipPlayerScript.Giggles }, a => a.PlaySound());
        logo.Add<SplashTransition>();
        scene.Add<PhysicsSettingsAdapter>();
        scene.Add<PatchConversionScript>();
        scene.Add<DisableDevMode>();
        scene.Add<SetFramerateScript>();
        scene.Add<SetQualityScript>();
        MusicControl.Build(scene);
        kit.OnSeen.Add(fade, f => f.Begin());
    }
}

/// <summary>They come, giggle and go.</summary>
public sealed class LogoFade : Component
{
    const float FadeTime = 3, HurriedFade = 0.5f;

    public required Clip giggle;

    /// <summary>What they are off to, in letters.</summary>
    public required GameObject logoImage;
    public required FaderScript faderScript;

    bool hasLeft;

    public void Begin()
    {
        if (hasLeft) return;
        Sound.Play(giggle);
        logoImage.FadeTo(1, FadeTime, Ease.Linear);
        faderScript.StartFadeInImage(GameObject, FadeTime);
        GameObject.PunchScale(0.05f, FadeTime);
    }

    /// <summary>Whoever taps doesn't want to wait.</summary>
    public void Hurry()
    {
        if (hasLeft) return;
        GameObject.PunchRotation(8, HurriedFade);
        FadeOut(HurriedFade);
    }

    public void StartFadeOut(bool isCompleted) => FadeOut(FadeTime);

    protected override void Awake()
    {
        foreach (GameObject picture in (GameObject[])[GameObject, logoImage])
            picture.Need<SpriteRenderer>().Color = Color.White with { A = 0 };
    }

    protected override void OnEnable() => FaderScript.FadeInImageCompleted += StartFadeOut;

    protected override void OnDisable() => FaderScript.FadeInImageCompleted -= StartFadeOut;

    void FadeOut(float seconds)
    {
        if (hasLeft) return;
        hasLeft = true;
        logoImage.FadeTo(0, seconds, Ease.Linear);
        faderScript.StartFadeOutImage(GameObject, seconds);
    }
}
