namespace Pao.Games.Letters;

/// <summary>Under the blanket lies a closed book, and on it sleeps a snail. A tap opens it.</summary>
public sealed class LettersScene : GameScene
{
    protected override string Drawing => "cover.svg";

    protected override void SetUp(SceneBuilder scene, Artwork drawing, GameKit kit)
    {
        scene.Add<AudioSources>();
        GameObject book = drawing.Piece("book");
        book.AddOnTap(new Intro
        {
            kit = kit,
            cover = drawing.Piece("cover"),
            snail = drawing.Piece("sleeper"),
            sound = book.AddSound(scene.Sound("page")),
        }, i => i.OpenPickScene());
    }
}

/// <summary>The book's cover swings open, and then come the letters.</summary>
public sealed class Intro : Component
{
    const float Opening = 0.6f;

    /// <summary>Seconds until the book opens by itself for a child who only looks.</summary>
    const float SleepTime = 20;

    /// <summary>From the cover down onto the blanket, without waking up.</summary>
    static readonly Vector3 hop = new(3, -2.15f, 0);

    public required GameKit kit;
    public required GameObject cover, snail;
    public required AudioSource sound;

    bool isOpening;

    public void OpenPickScene()
    {
        if (isOpening) return;
        isOpening = true;
        sound.Play();
        cover.ScaleTo(Axis.X, -0.9f, Opening, Ease.InOutSine).Then(this, nameof(LoadPickScene));
        snail.MoveAlong([snail.Position + hop / 2 + 1.8f * Vector3.Up, snail.Position + hop], Opening, Ease.InOutSine);
    }

    public void LoadPickScene()
    {
        isOpening = false;
        GameFlow.GoTo<LettersPickScene>();
    }

    protected override void Awake() => PickSceneIntro.Announce();

    protected override void Start()
    {
        kit.hand.Shows(() => isOpening ? null : new Hint(GameObject));
        CallLater(nameof(OpenPickScene), SleepTime);
    }
}
