namespace Pao.Games.Counting;

/// <summary>Night, and Tirra is still hungry. Eldur has a cannon for that.</summary>
public sealed class MathShootingScene : GameScene
{
    const int Shots = 5;

    /// <summary>
    /// The cannon aims at Tirra in the middle of its swing, so that every second shot is eaten by luck. While it loads it swings through
    /// half its way: who fires at once each time aims elsewhere each time.
    /// </summary>
    const float AimAtTirra = 9, Swing = 22, SwingSpeed = 0.26f;

    /// <summary>So light that the cannon's force sends it across the picture in less than a second.</summary>
    const float Weight = 0.035f;

    static readonly Color unlit = new(150, 130, 190, 150);

    public override string Path => "Assets/Games/mg_Math_4.scena";

    protected override string Drawing => "night.svg";

    protected override void SetUp(SceneBuilder scene, Artwork night, GameKit kit)
    {
        night.Prop("moon", null, GardenActs.Yawn);
        GameObject game = scene.Add("game"), outro = scene.Add("outro");
        outro.IsActive = false;

        Animator tirra = scene.Seat("Sirra", "tirra", new Vector3(6.4f, -4.1f, 0), nameof(MathShootingSceneController.StartOutro));
        tirra.GameObject.SetParent(game);
        tirra.Who().Face(right: false);
        tirra.GameObject.Add(new MathShootingSceneController { game = game, outro = outro });
        GameObject mouth = scene.Add("Completion", game);
        mouth.LocalPosition = new Vector3(5.4f, -0.4f, 5); // Behind Tirra, who answers taps.
        mouth.Add(new BoxCollider2D { Size = new Vector2(1.6f, 4.2f), IsTrigger = true });

        Character eldur = scene.Friend("eldur", 190, 960);
        eldur.GameObject.SetParent(game);
        MathShootingController counter = AddCounter(scene, game, tirra, eldur);
        tirra.Who().GameObject.OnTap(counter, c => c.CharacterTapAnim());
        MathShootingCannon cannon = AddCannon(scene, game);
        MathShootingOutro end = AddOutro(scene, outro, counter, kit);
        kit.hand.Shows(() =>
            cannon.canLaunch && game.IsActive ? new Hint(cannon.launchBtnNormal) :
            outro.IsActive && end.bubblegumBall.IsActive ? new Hint(end.bubblegumBall) : null);
    }

    static MathShootingController AddCounter(SceneBuilder scene, GameObject game, Animator tirra, Character eldur)
    {
        GameObject row = scene.Add("counter", game);
        row.Add<Canvas>();
        row.LocalPosition = new Vector3(0, 4.5f, 0);
        Image[] icons = [.. Enumerable.Range(0, Shots).Select(i => Show("Bubblegum", -330 + 125 * i))];
        foreach (Image icon in icons) icon.Color = unlit;

        Label counter = scene.Add("number", row).Add(new Label
        {
            Text = "0",
            FontSize = 130,
            Color = new Color(255, 224, 143),
            Outline = 8,
        });
        counter.Rect.Size = new Vector2(160, 160);
        counter.LocalPosition = new Vector3(340, 0, 0);
        return scene.Add("shooting", game).Add(new MathShootingController
        {
            projectileCount = Shots,
            trashCounterObjects = icons,
            charAnimator = tirra,
            counterText = counter,
            gunner = eldur,
            eatSound = new SimpleAudio(Enumerable.Range(0, Shots + 1).Select(n => scene.Sound($"eldur-{Math.Max(n, 1)}"))),
            fanfareSound = new SimpleAudio(scene.Sound("stage-done")),
            introVO = scene.Sound("shoot"),
            fanfareVO = scene.Sound("full"),
        });

        Image Show(string piece, float x)
        {
            Image image = scene.Add(piece, row).Add(new Image { Sprite = scene.Sprite("goods.svg", piece) });
            image.SetNativeSize();
            image.LocalPosition = new Vector3(x, 0, 0);
            image.LocalScale = new Vector3(0.62f);
            return image;
        }
    }

    static MathShootingCannon AddCannon(SceneBuilder scene, GameObject game)
    {
        GameObject shot = scene.Add("shot", game);
        shot.IsActive = false;
        shot.Add(new SpriteRenderer { Sprite = scene.Sprite("goods.svg", "Bubblegum") });
        shot.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, GravityScale = 0, Mass = Weight });
        shot.Add(new CircleCollider2D { Radius = 0.5f });
        shot.Add<MathShootingObject>();

        Artwork drawing = scene.Draw("cannon.svg", game);
        SoundShelf.Fill(scene, drawing.GameObject);
        GameObject barrel = drawing.Piece("barrel"), tilted = scene.Add("tilted", drawing.GameObject);
        tilted.SiblingIndex = barrel.SiblingIndex;
        tilted.Position = barrel.Position;
        barrel.SetParent(tilted);
        GameObject muzzle = scene.Add("muzzle", barrel);
        muzzle.LocalPosition = new Vector3(2.5f, 0, 0);
        drawing.Piece("front").SetParent(barrel);
        tilted.LocalAngle = AimAtTirra;
        drawing.Piece("button-pressed").IsActive = false;

        var cannon = barrel.Add(new MathShootingCannon
        {
            launchBtnNormal = drawing.Piece("button-normal"),
            launchBtnPressed = drawing.Piece("button-pressed"),
            projectile = shot,
            projectileTrans = muzzle,
            rotSpeed = SwingSpeed,
            maxAngle = Swing,
            lauchSound = new SimpleAudio(scene.Sound("bang")),
            loadSound = new SimpleAudio(scene.Sound("load")),
        });
        drawing.Piece("button-normal").OnPress(cannon, c => c.Launch());
        barrel.OnPress(cannon, c => c.Launch());
        // The carriage lies before half of the barrel.
        foreach (string piece in (string[])["drum", "carriage"])
            drawing.Prop(piece, null, GardenActs.Drum).GameObject.OnPress(cannon, c => c.Launch());
        return cannon;
    }

    static MathShootingOutro AddOutro(SceneBuilder scene, GameObject outro, MathShootingController counter, GameKit kit)
    {
        kit.buttonsAt.X = 1.8f;
        Character eldur = Stand("eldur", -6.6f), tirra = Stand("tirra", -1.6f), pytt = Stand("pytt", 5.6f);
        outro.Add<GameObjectEvents>().start.Add(eldur, (e, line) => e.Say(line), scene.Sound("pop-it"));
        GameObject ball = scene.Draw("finale.svg", outro).Piece("bubblegum-ball");
        ball.LocalScale = new Vector3(0.3f, 0.3f, 1);
        GameObject carrot = scene.Add("carrot", outro);
        carrot.LocalPosition = new Vector3(7.6f, -3.3f, 0);
        carrot.Add(new SpriteRenderer { Sprite = scene.Sprite("goods.svg", "Carrot") });

        outro.Add<Animator>(a =>
        {
            a.Layer("bubble");
            a.State("Blowing");
            a.FromAnyTo("Pop").When("Pop");
            a.State("Pop", GardenActs.Shock);
            a.Layer("carrot");
            a.State("Hungry");
            a.FromAnyTo("Eat").When("Eat");
            a.State("Eat", GardenActs.EatUp);
        });
        var end = outro.Add(new MathShootingOutro
        {
            kit = kit,
            gunner = eldur,
            nextScene = new SceneReference(new MathSortingScene().Path),
            bubblegumBall = ball,
            pointingHand = kit.hand.arm,
            playAgainButton = kit.again,
            inflateSound = scene.Sound("inflate"),
            popSound = scene.Sound("pop"),
            laughterVO = scene.Sound("laughter"),
            againVO = scene.Sound("again"),
            swallow = scene.Sound("swallow"),
            burp = scene.Sound("burp"),
        });
        carrot.OnTap(end, o => o.EatCarrot());
        kit.again.OnTap(end, o => o.PlayAgain());

        var volley = outro.Add(new Volley
        {
            counter = counter,
            gunner = eldur,
            guests = [eldur, tirra, pytt],
            bang = scene.Sound("bang"),
            number = scene.Add("number", outro).Add<SpriteRenderer>(),
            numbers = [.. Enumerable.Range(1, Shots).Select(n => scene.Sprite("goods.svg", $"light-{n}"))],
            words = [.. Enumerable.Range(1, Shots).Select(n => scene.Sound($"eldur-{n}"))],
            confetti = scene.Add("confetti", outro).Add(new ParticleSystem
            {
                Sprite = kit.confetti.Sprite,
                Colors = kit.confetti.Colors,
                Rate = 0,
                Loops = false,
                PlaysByItself = false,
                Speed = (4, 9),
                Direction = (0, 360),
                Gravity = 3,
                Drag = 1.6f,
                Lifetime = (1.6f, 2.6f),
                Size = (0.2f, 0.42f),
                Angle = (0, 360),
                Spin = (-200, 200),
            }),
        });
        ball.OnTap(end, o => o.PopBubble()).OnTap(volley, v => v.Fire());
        kit.again.OnTap(volley, v => v.StopAllRoutines()); // He would count into his own words.
        return end;

        Character Stand(string name, float x)
        {
            Character friend = scene.Friend(name, outro);
            friend.LocalPosition = new Vector3(x, -4.2f, 0);
            return friend;
        }
    }
}
