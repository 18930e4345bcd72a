using Mox.Kaprio.App;
using static Mox.Kaprio.LocalizationUtils;

namespace Pao.Racing;

/// <summary>What the game shows and says in each language, by the number of the language.</summary>
public sealed class LocalizationController : Component
{
    public required Sprite?[] splashScreens;
    public required Clip?[] splashAudios;
    public ELanguage language;

    /// <summary>The game's name, and what grown-ups are asked before all begins anew.</summary>
    readonly string[][] localizedTexts =
    [
        ["Tokkeli Kurvasti", "Haluatko varmasti nollata kaikki saavutukset ja aloittaa alusta?", ""],
        ["Tokkeli Kurvasty", "Vill du återställa alla utförande och börja om?", ""],
        ["Tokkeli Kurvasti", "Do you want to lose all that was earned, and begin anew?", ""],
    ];

    public string GetResetQuestion() => localizedTexts[(int)language][1];

    public Sprite? GetSplashScreenSprite() => splashScreens[(int)language];

    public Clip? GetSplashAudio() => splashAudios[(int)language];

    protected override void Awake() => language = AppConfig.Instance.Language;
}

/// <summary>Gives the splash its title and its voice.</summary>
public sealed class SplashSceneLocalization : Component
{
    public required AudioSource splashAudio;
    public required SpriteRenderer splashTitle;

    protected override void Awake()
    {
        if (World.Scenes.Find<LocalizationController>() is not { } myController) return;
        splashAudio.Clip = myController.GetSplashAudio();
        splashTitle.Sprite = myController.GetSplashScreenSprite();
    }
}
