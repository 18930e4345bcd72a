using Pao.Shell.Bus;

namespace Pao.Games.Labyrinth;

/// <summary>A bedtime book whose pictures stand up. Tilted, it lets a lost tummy roll through the snow to a head that misses it.</summary>
public sealed class LabyrinthScene : GameScene
{
    /// <summary>In degrees.</summary>
    public const float LooksDown = 58;

    /// <summary>The bedroom is drawn flat, far above the book, by a camera of its own.</summary>
    static readonly Vector3 bedroom = new(0, 500, 0);

    protected override string Drawing => "labyrinth.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        Page page = Page.All[Level];
        bool isLastPage = Level == Page.All.Length - 1;
        scene.Add<EventManager>();
        scene.Add<DeviceOrientationManager>();
        NamedSound asks = new("RovarEduruzazu", scene.Sound(page.Asks));
        AddSounds(scene, page, asks);
        Character reader = AddBedroom(scene, stage, kit, isLastPage);

        var book = new PopUpBook(scene, page, kit);
        book.Open($"page-{Level + 1}.svg");
        TiltedBook hands = AddEye(scene, reader);
        PlayerController ball = AddBall(scene, hands, book);
        hands.ball = ball.GameObject;
        DrawTracks tracks = book.LetItSnow(ball.GameObject);

        List<Sprite> numbers =
            [.. Enumerable.Range(1, 3).Reverse().Select(n => scene.Sprite("cutouts.svg", $"Platformer_Numbers{n}Sprite"))];
        GameManager game = scene.Add(new GameManager
        {
            kit = kit,
            selector = scene.Add<DifficultySelector>(),
            player = ball.GameObject,
            restartButton = kit.again,
            isLastPage = isLastPage,
            spawnPoint = book.SpawnPoint,
            holes = book.Holes,
            levelEasy = book.Easy,
            levelMedium = book.Medium,
            countdownNumbers = numbers,
            countdownImage = AddCounter(scene, numbers[0]),
            countdownAudio = scene.Sound("countdown"),
            audioSource = scene.Add("counting").Add<AudioSource>(),
        });
        book.AddGoal($"{Level + 1}", asks, ball.Need<MeshRenderer>(), tracks);

        kit.OnSeen.Add(game, g => g.Begin());
        kit.again.OnTap(game, g => g.RestartGame());
        kit.next.OnTap(game, g => g.TurnPage());
        scene.Add(new Pathfinder
        {
            ball = ball,
            kit = kit,
            way = new Way(page.Map),
            ground = book.Ground,
        });
    }

    static Character AddBedroom(SceneBuilder scene, Artwork stage, GameKit kit, bool isLastPage)
    {
        stage.LocalPosition = bedroom;
        stage.GameObject.Add<OnlyTapped>(); // A finger that tilts the book also comes by here.
        GameObject eye = scene.Add("bedroom camera");
        eye.LocalPosition = bedroom + new Vector3(0, 0, -10);
        eye.Add(new Camera { Depth = -1 });
        stage.Prop("mouse", null, new Animation("snore").Swing("", 5, 1));
        Character silke = scene.Friend("silke", 700, 470, stage.GameObject);
        GameObject night = scene.Add("night", stage.GameObject);
        night.Add(new SpriteRenderer
        {
            Sprite = Sprite.Of(Texture.White),
            Size = Screen.Size / Screen.UnitsPerWorldUnit,
            Color = new Color(30, 26, 56, 0),
            SortingOrder = 5,
        });
        var bedtime = scene.Add(new Bedtime
        {
            glow = stage.Piece("glow"),
            night = night,
            reader = silke,
            isLastPage = isLastPage,
            click = scene.Sound("switch"),
        });
        stage.Piece("lamp").OnTap(bedtime, b => b.Switch());
        kit.again.OnTap(bedtime, b => b.Wake());
        return silke;
    }

    TiltedBook AddEye(SceneBuilder scene, Character reader)
    {
        (View.Position, View.GameObject.Rotation) = (new Vector3(0, 24, -12.5f), Angles.Euler(LooksDown, 0, 0));
        (View.IsOrthographic, View.FieldOfView, View.Layers) = (false, 34, ~(1u << PopUpBook.Unseen));
        return View.GameObject.Add(new TiltedBook
        {
            reader = reader,
            creak = scene.Add("creak").Add(new AudioSource { Clip = scene.Sound("creak"), Volume = 0.5f }),
        });
    }

    static PlayerController AddBall(SceneBuilder scene, TiltedBook hands, PopUpBook book)
    {
        const float Radius = 0.21f;
        GameObject ball = scene.Add("ball");
        (ball.Tag, ball.LocalScale, ball.LocalRotation) = ("Player", new Vector3(2), Angles.Euler(-30, 60, 0));
        ball.Add(new MeshRenderer
        {
            Mesh = Mesh.Sphere(Radius),
            Texture = scene.Pattern("cutouts.svg", "tummy").Texture,
            IsLit = true,
            Material = new Material { IsSolid = true },
        });
        ball.Add(new SphereCollider3D { Radius = Radius });
        ball.Add(new Rigidbody3D { IsSmooth = true, Drag = 1.2f });
        ball.Add(new AudioSource { Clip = scene.Sound("rolling"), Loop = true, Volume = 0.5f });
        book.Lay("shadow", Vector3.Zero, -1).Add(new BallShadow { ball = ball });
        return ball.Add(new PlayerController
        {
            book = hands,
            bushCollisionAudio = scene.Sound("bush"),
            bushSnowParticles = book.Snow("bush snow", 12, 2.5f),
        });
    }

    static Image AddCounter(SceneBuilder scene, Sprite first)
    {
        GameObject canvas = scene.Add<Canvas>(c => (c.Kind, c.TakesTouches) = (CanvasKind.Screen, false)).GameObject;
        Image fingers = scene.Add("countdown", canvas).Add(new Image { Sprite = first, PreserveAspect = true });
        fingers.GameObject.Rect!.Size = new Vector2(420);
        return fingers;
    }

    static void AddSounds(SceneBuilder scene, Page page, NamedSound asks) => scene.Add(new AudioManager
    {
        sounds =
        [
            asks,
            new("BallDrop", scene.Sound("drop")),
            new("HeadAttach", scene.Sound("attach")),
            new("Fanfar", scene.Sound("bells")),
            new("BraJobbat", scene.Sound(page.Thanks), ringsOut: true), // Who turns the page at once is thanked as well.
        ],
    });
}
