using Modes = Pao.Games.MatchThree.Match3GameMode.Modes;

namespace Pao.Games.MatchThree;

/// <summary>A market stall that is one large crate, and two friends who came hungry.</summary>
public sealed class MatchThreeScene : GameScene
{
    const int InFront = 2;

    /// <summary>The first ones are always on sale.</summary>
    static readonly string[] food = ["strawberry", "banana", "sock", "pear", "doughnut", "egg"];

    /// <summary>The fewer kinds of food, the more often luck helps. One day lasts until the sun is down, the others some moves.</summary>
    static readonly (int Kinds, Modes Mode, int Value)[] days =
        [(3, Modes.Turns, 12), (4, Modes.Turns, 12), (4, Modes.Time, 60), (5, Modes.Turns, 12), (6, Modes.Turns, 12)];

    static readonly Animation beckon = new Animation("beckon")
        .Rotate("", (0, 0), (0.12f, 14), (0.3f, -14), (0.48f, 11), (0.66f, -8), (0.85f, 0))
        .Scale("", (0, 1), (0.2f, 1.18f), (0.66f, 1.14f), (0.85f, 1));

    protected override string Drawing => "stall.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stall, GameKit kit)
    {
        stall.Piece("awning").Need<SpriteRenderer>().SortingOrder = InFront;
        Square.Bring(stall);

        (int kinds, Modes lasts, int value) = days[Level];
        GameObject table = scene.Add("board");
        Match3GameMode mode = table.Add(new Match3GameMode { mode = lasts, value = value });
        if (lasts == Modes.Time) Sunset.Build(scene, stall, kit, mode);
        Match3Manager board = table.Add(new Match3Manager
        {
            characters = [.. food.Take(kinds).Select(name => scene.Sprite("food.svg", name))],
            xSize = 7,
            ySize = 6,
            tile = MakeTile(scene),
            shuffleSound = scene.Sound("shuffle"),
            landSound = scene.Sound("land"),
            scoreText = AddScore(scene),
        });
        Mice mice = scene.Add(new Mice { board = board, mouse = MakeMouse(scene) });
        Feast feast = scene.Add(new Feast
        {
            board = board,
            kit = kit,
            mice = mice,
            sock = board.characters[Array.IndexOf(food, "sock")],
            burp = scene.Sound("burp"),
            left = scene.Friend("tirra", 150, 980),
            right = scene.Friend("nuli", 1730, 980),
        });
        board.OnCleared.Add(feast, (f, tile) => f.Serve(tile));
        board.OnLine.Add(feast, (f, tile) => f.Praise(tile));
        mode.OnBegin.Add(feast, f => f.Begin());
        mode.OnTurn.Add(feast, f => f.CountTurn());
        mode.OnEnd.Add(feast, f => f.End());
        kit.again.OnTap(mode, m => m.PlayAgain());
        // After the last market day the first one comes again.
        if (Level < days.Length - 1) kit.next.OnTap(feast, f => f.OrderMore());
        else kit.next.AddOnTap(new LoadSceneButton { sceneName = "MatchThree" }, b => b.LoadScene());
    }

    /// <summary>For developers: a child sees by the food what it has earned.</summary>
    static Label AddScore(SceneBuilder scene)
    {
        GameObject screen = scene.Add<Canvas>(c => c.Kind = CanvasKind.Screen).GameObject;
        screen.Add<RemoveFromRelease>();
        Label score = scene.Add("score", screen).Add(new Label { FontSize = 48, Outline = 6, IsTouchTarget = false });
        score.Rect.Pin(1, 1, new Vector2(-30)).SizeDelta = new Vector2(300, 60);
        return score;
    }

    static GameObject MakeTile(SceneBuilder scene)
    {
        GameObject tile = scene.Add("tile"), picture = scene.Add("picture", tile);
        tile.IsActive = false;
        SpriteRenderer cell = tile.Add(new SpriteRenderer { Sprite = scene.Sprite("food.svg", "cell") });
        tile.Add(new BoxCollider2D { Size = cell.Sprite!.Size });
        tile.Add(new Match3Tile
        {
            render = picture.Add(new SpriteRenderer { SortingOrder = 1 }),
            anim = picture.Add<Animator>(a =>
            {
                a.State("Still").To("Tip").When("DisplayTip");
                a.State("Tip", beckon).To("Still");
            }),
            pickSound = scene.Sound("pick"),
            swapSound = scene.Sound("swap"),
            matchSound = scene.Sound("match"),
            wrongMoveSound = scene.Sound("wrong"),
        });
        tile.Add<TileTouches>();
        return tile;
    }

    static GameObject MakeMouse(SceneBuilder scene)
    {
        GameObject mouse = scene.Add("mouse");
        mouse.IsActive = false;
        mouse.LocalPosition = new Vector3(0, -0.74f, 0);
        mouse.Add(new SpriteRenderer { Sprite = scene.Sprite("food.svg", "mouse"), SortingOrder = 1 });
        return mouse.AddOnTap(new Mouse { squeak = scene.Sound("squeak") }, m => m.Sing()).GameObject;
    }
}
