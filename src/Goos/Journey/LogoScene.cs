namespace Pao.Goos.Journey;

/// <summary>The game's entrance: all four in a tub.</summary>
public sealed class LogoScene : GameScene
{
    public override string Path => LevelLoadAnimation.PathOf("mg_Rulpot");

    protected override string Drawing => "logo.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        GameObject logo = stage.Piece("logo");
        LogoFade fade = logo.AddOnTap<LogoFade>(f => f.Hurry(), f => f.giggle = scene.Sound("giggle"));
        MusicControl.TakeOver(scene);
        kit.OnSeen.Add(fade, f => f.Begin());
    }
}

/// <summary>They come, giggle and go: the first time to their story, later straight to the map.</summary>
public sealed class LogoFade : Component
{
    const float FadeTime = 3, HurriedFade = 0.5f;

    public Clip? giggle;

    bool hasLeft;

    public void Begin()
    {
        if (hasLeft) return;
        Sound.Play(giggle);
        this.FadeTo(1, FadeTime, Ease.Linear);
        GameObject.PunchScale(0.05f, FadeTime);
        CallLater(nameof(StartFadeOut), FadeTime);
    }

    /// <summary>Whoever taps doesn't want to wait.</summary>
    public void Hurry()
    {
        if (hasLeft) return;
        Sound.Play(giggle);
        GameObject.PunchRotation(8, HurriedFade);
        CancelCalls();
        FadeOut(HurriedFade);
    }

    protected override void Awake() => Need<SpriteRenderer>().Color = Color.White with { A = 0 };

    void StartFadeOut() => FadeOut(FadeTime);

    void FadeOut(float seconds)
    {
        hasLeft = true;
        this.FadeTo(0, seconds, Ease.Linear);
        CallLater(nameof(LoadScene), seconds);
    }

    void LoadScene()
    {
        bool isNew = !DataStorage.IsLevelPassed(LevelConfigScript.FirstLevel);
        StartRoutine(LevelLoadAnimation.LoadWhenFree(isNew ? LevelLoadAnimation.Comic : LevelLoadAnimation.Map));
    }
}
