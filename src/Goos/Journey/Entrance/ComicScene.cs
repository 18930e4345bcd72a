namespace Pao.Goos.Journey;

/// <summary>Why four soft ones want a bath, in four pictures, told aloud.</summary>
public sealed class ComicScene : GameScene
{
    static readonly Animation[] acts =
    [
        new Animation("play in the mud")
            .Move("bouncy", Axis.Y, (0, 0), (0.5f, -1.4f, Ease.InSine), (1, 0, Ease.OutSine))
            .Scale("drops", Axis.Y, (0, 0.4f), (0.45f, 0.3f), (0.6f, 1.2f), (1, 0.4f))
            .Rotate("gooey", (0, -4), (0.5f, 4), (1, -4))
            .Rotate("sticky", (0, 3), (0.25f, -3), (0.75f, 5), (1, 3)),
        new Animation("dream of a bath")
            .Move("steam", Axis.Y, (0, 0), (1, 0.15f), (2, 0))
            .Rotate("tub", (0, -2), (1, 2), (2, -2))
            .Scale("bouncy", Axis.Y, (0, 1), (1, 0.97f), (2, 1))
            .Scale("sturdy", Axis.Y, (0, 0.98f), (1, 1.01f), (2, 0.98f))
            .Move("fly", (0, 0, 0), (0.5f, 0.8f, 0.4f), (1, 1.8f, -0.2f), (1.5f, 0.7f, -0.5f), (2, 0, 0)),
        new Animation("look for the way")
            .Scale("worm", Axis.Y, (0, 1), (1, 1.06f), (2, 1))
            .Scale("rock", Axis.Y, (0, 1.03f), (1, 0.98f), (2, 1.03f))
            .Move("shaggy", Axis.Y, (0, -0.9f), (0.8f, -0.9f), (1.1f, 0.1f, Ease.OutBack), (1.7f, 0.1f), (2, -0.9f))
            .Move("four", Axis.Y, (0, 0), (0.25f, 0.15f, Ease.OutSine), (0.5f, 0, Ease.InSine), (2, 0)),
        new Animation("roll")
            .Move("finger", Axis.X, (0, 0.9f), (0.6f, 0, Ease.InQuad), (1, 0.2f), (2, 0.9f))
            .Move("bouncy", Axis.X, (0, 0), (0.6f, 0), (1, -0.8f, Ease.OutSine), (2, 0, Ease.InOutSine))
            .Rotate("bouncy", (0, 0), (0.6f, 0), (1, 28, Ease.OutSine), (2, 0, Ease.InOutSine))
            .Show("whoosh", (0, false), (0.6f, true), (1.1f, false))
            .Move("gooey", Axis.Y, (0, 0), (0.5f, 0.5f, Ease.OutSine), (1, 0, Ease.InSine), (1.5f, 0.5f, Ease.OutSine), (2, 0, Ease.InSine))
            .Move("sticky", Axis.Y, (0, 0.5f), (0.5f, 0, Ease.InSine), (1, 0.5f, Ease.OutSine),
                (1.5f, 0, Ease.InSine), (2, 0.5f, Ease.OutSine)),
    ];

    public override string Path => LevelLoadAnimation.PathOf(LevelLoadAnimation.introComic);

    protected override string Drawing => "paper.svg";

    protected override void SetUp(SceneBuilder scene, Artwork paper, GameKit kit)
    {
        GameObject container = scene.Add("pages");
        var comic = scene.Add(new IntroComicManager
        {
            kit = kit,
            pageContainer = container,
            audioClips = [.. acts.Select((_, i) => scene.Sound($"story-{i + 1}"))],
            giggle = scene.Sound("giggle"),
            turn = scene.Sound("page"),
        });
        foreach ((int i, Animation act) in acts.Index())
        {
            Artwork page = scene.Draw($"page-{i + 1}.svg", container);
            page.LocalPosition = new Vector3(i * IntroComicManager.PageWidth, 0, 0);
            page.GameObject.Add<AnimationPlayer>().Add(act.Loop());
            foreach (GameObject piece in page.GameObject.Children) piece.OnTap(comic, (c, p) => c.Tickle(p), piece);
            comic.pages.Add(page.GameObject);
        }
        ComeOutOfTheDark(scene, kit);
        MusicControl.Build(scene);
        kit.next.OnTap(comic, c => c.OnNextButtonPress());
        kit.OnSeen.Add(comic, c => c.Begin());
    }

    static void ComeOutOfTheDark(SceneBuilder scene, GameKit kit)
    {
        GameObject screen = scene.Add("dark", kit.GameObject);
        screen.Add<Canvas>(c => c.TakesTouches = false);
        Image cover = scene.Add("cover", screen).Add(new Image { Color = new Color(0x3A, 0x2A, 0x44) });
        cover.Rect.Size = Screen.Size;
        SceneFadeInOut fade = screen.Add(new SceneFadeInOut
        {
            fadeOutUIImage = cover,
            direction = SceneFadeInOut.FadeDirection.Out,
            fadeSpeed = 2,
            Enabled = false,
        });
        kit.OnSeen.Add(fade, f => f.Enabled = true);
    }
}
