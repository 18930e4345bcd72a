using Mox.Kaprio;

namespace Pao.Games.Torch;

/// <summary>
/// Everybody in the attic sleeps, but for five spiders who have slipped out of bed. The torch has to find them, though it can hardly
/// keep its own eyes open. In the end the bed takes off, and they sing that they aren't tired at all, until they are asleep.
/// </summary>
public sealed class TorchScene : GameScene
{
    /// <summary>Orders of drawing. What lies over the dark shines by itself.</summary>
    const int Bed = 2, Dark = 5, Shining = 6, Torch = 8, Button = 9;

    /// <summary>No camera sees it, so that light can't be touched instead of what it shines on.</summary>
    const int LightLayer = 20;

    const int Rooms = 3;

    static readonly Vector2 spiderArea = new(2.3f, 0.44f), areaOffset = new(0, 0.9f);

    static readonly Vector3 restOfTorch = new(-5.6f, 1.2f, 0);

    protected override string Drawing => "attic.svg";

    protected override void SetUp(SceneBuilder scene, Artwork attic, GameKit kit)
    {
        Sleepers.LayDown(attic);
        attic.Piece("buttons").PutAt(Shining);
        Character dovre = scene.Friend("dovre", 1700, 1020);
        Artwork things = scene.Draw("spiders.svg");
        SoundShelf.Fill(scene, things.GameObject);
        // A finger that carries the light about pulls at nobody.
        foreach (GameObject sleeper in (GameObject[])[attic.GameObject, dovre.GameObject, things.Piece("quilt")]) sleeper.Add<OnlyTapped>();

        SpiderLighting game = AddGame(scene, attic, kit);
        for (int room = 0; room < Rooms; room++)
            for (int i = 1; i <= BedActs.Spiders; i++)
                ((List<GameObject>[])[game.spiders0, game.spiders1, game.spiders2])[room].Add(AddSpider(scene, things, game.games[room],
                    i));
        for (int i = 1; i <= BedActs.Spiders; i++) things.Piece($"spider-{i}").IsActive = false;
        AddStars(scene, things);
        attic.Piece("bed-shadow").Add(new BedShadow { bed = things.Piece("bed") });
        FlashlightController torch = AddTorch(scene, things);

        var watch = dovre.GameObject.Add(new NightWatch { whisper = scene.Sound("torch-find") });
        kit.OnSeen.Add(watch, w => w.Ask());
        game.OnAllFound.Add(watch, w => w.Listen());
        game.OnRestart.Add(watch, w => w.WakeUp());
        game.OnRestart.Add(kit, k => k.Choose());
        GameObject spot = scene.Add("spot", torch.flashlight);
        kit.hand.Shows(() =>
            game.FindNext(spot.Position) is { } spider ? new Hint(spot, spider) { Rest = 0.7f }
            : kit.IsOver ? new Hint(torch.btnAgain) : null);
    }

    SpiderLighting AddGame(SceneBuilder scene, Artwork attic, GameKit kit) => scene.Add(new SpiderLighting
    {
        kit = kit,
        boundMargin = spiderArea,
        boundOffset = areaOffset,
        shader1 = Night.Dark(new Vector3(0.09f, 0.12f, 0.32f)),
        shader2 = Night.Lamplight(),
        audioSource = scene.Add("voices").Add<AudioSource>(),
        audioSourceItem = scene.Add("yawns").Add<AudioSource>(),
        audioItemFound = [scene.Sound("found-1"), scene.Sound("found-2"), scene.Sound("found-3")],
        audioFlashlight = scene.Sound("yawn"),
        audioSpiderChorus = new SimpleAudio(scene.Sound("choir")) { volume = new(0.8f, 0.8f) },
    }, g =>
    {
        for (int i = 1; i <= Rooms; i++)
        {
            GameObject room = attic.Piece($"room-{i}"), dark = scene.Add("dark", room);
            dark.LocalPosition = -new Vector3(areaOffset, 0);
            dark.Add(new SpriteRenderer
            {
                Sprite = Sprite.Of(Texture.White),
                Size = Screen.Size / Screen.UnitsPerWorldUnit,
                Material = g.shader1,
                SortingOrder = Dark,
            });
            g.games.Add(room);
            g.bg.Add(dark);
        }
    });

    static GameObject AddSpider(SceneBuilder scene, Artwork things, GameObject room, int number)
    {
        GameObject spider = things.Piece($"spider-{number}").Copy(room), thread = scene.Add("thread", spider), eyes = spider.Children[0];
        spider.PutAt(1);
        eyes.PutAt(Shining);
        thread.Add<LineRenderer>(l =>
        {
            l.Points.AddRange([new Vector3(0, 1, 0), new Vector3(0, 12, 0)]);
            (l.Width, l.Color) = (0.05f, new Color(0xF7, 0xE7, 0xC9));
        });
        var peeking = eyes.Add(new Peeking { voice = spider.Add<AudioSource>(), giggle = scene.Sound("giggle") });
        spider.Add(new SpiderFound { thread = thread, eyes = peeking, number = number - 1 });
        BoxCollider2D area = spider.Need<BoxCollider2D>();
        (area.Size, area.IsTrigger) = (new Vector2(1.6f, 1.4f), true);
        return spider;
    }

    static void AddStars(SceneBuilder scene, Artwork things)
    {
        GameObject bed = things.Piece("bed");
        bed.PutAt(Bed);
        bed.Add<Noises>();
        things.Piece("quilt").AddOnTap(new Nudge { shaken = things.Piece("quilt"), grunt = scene.Sound("springs") }, n => n.Tap());
        BedActs.Teach(bed.GetOrAdd<Animator>());
        things.Piece("string").PutAt(Shining);
        AddSnores(scene, things, bed);
        GameObject unlit = things.Piece("star-out");
        unlit.IsActive = false;
        scene.Add(new ShowStarsInPogressbar
        {
            spiders = bed,
            inactiveSprite = unlit.Need<SpriteRenderer>().Sprite!,
            inactive = new Color(176, 184, 214),
        }, s =>
        {
            for (int i = 1; i <= BedActs.Spiders; i++)
            {
                s.stars.Add(things.Piece($"star-{i}"));
                s.sleepers.Add(things.Piece($"sleeper-{i}"));
                s.stars[^1].PutAt(Shining);
                things.Piece($"shine-{i}").Need<SpriteRenderer>().Material = new Material(BlendMode.Additive);
            }
        });
    }

    /// <summary>Snores rise from the bed while it sleeps.</summary>
    static void AddSnores(SceneBuilder scene, Artwork things, GameObject bed)
    {
        GameObject letter = things.Piece("zed"), snores = scene.Add(BedActs.Snores, bed);
        letter.IsActive = snores.IsActive = false;
        snores.LocalPosition = new Vector3(0, 2.6f, 0);
        snores.Add(new ParticleSystem
        {
            Sprite = letter.Need<SpriteRenderer>().Sprite,
            SortingOrder = Shining,
            Rate = 1.6f,
            Lifetime = (2, 3),
            Speed = (0.5f, 0.9f),
            Direction = (60, 90),
            Sway = 0.6f,
            Size = (0.3f, 0.7f),
            Angle = (-15, 15),
            Area = new Vector2(7.5f, 0.2f),
            SizeOverLife = [0.4f, 1, 1.3f],
            AlphaOverLife = [0, 0.9f, 0],
        });
    }

    static FlashlightController AddTorch(SceneBuilder scene, Artwork things)
    {
        Artwork drawing = scene.Draw("torch.svg");
        drawing.LocalPosition = restOfTorch;
        GameObject torch = drawing.Piece("flashlight"), light = drawing.Piece("light"), again = things.Piece("again");
        torch.PutAt(Torch);
        light.PutAt(Shining);
        SpriteRenderer beam = light.Need<SpriteRenderer>();
        (beam.Material, beam.Color) = (new Material(BlendMode.Additive), new Color(255, 214, 150));
        GameObject spot = scene.Add(FlashlightController.LightName, light);
        spot.Layer = LightLayer;
        spot.Add(new CircleCollider2D { Radius = 0.9f, IsTrigger = true });
        AddDust(scene, things, light);

        again.PutAt(Button);
        again.LocalPosition = new Vector3(3.4f, 10, 0); // beside the window, where somebody sleeps, too
        var controller = torch.Add(new FlashlightController
        {
            flashlight = light,
            btnAgain = again,
            audioBtnAgain = scene.Sound("thread"),
            awake = drawing.Piece("awake"),
            asleep = drawing.Piece("asleep"),
            mouth = drawing.Piece("yawn"),
            click = scene.Sound("click"),
        });
        // Without the long thread that it hangs on.
        again.Add(new TouchArea { Area = new RectF(-1.3f, -1.3f, 2.6f, 2.6f) });
        again.OnPress(controller, c => c.PressAgain()).OnRelease(controller, c => c.ReleaseAgain()).OnTap(controller, c => c.Again());
        GameObject asleep = controller.asleep;
        asleep.Add(new TouchArea { Area = new RectF(-0.8f, -1.2f, 1.6f, 2.8f) });
        asleep.AddOnTap(new Nudge { shaken = drawing.Piece("torch"), grunt = scene.Sound("snore") }, n => n.Tap());
        return controller;
    }

    /// <summary>Dust is beautiful as soon as light falls on it.</summary>
    static void AddDust(SceneBuilder scene, Artwork things, GameObject light)
    {
        GameObject speck = things.Piece("dust");
        speck.IsActive = false;
        scene.Add("dust", light).Add(new ParticleSystem
        {
            Sprite = speck.Need<SpriteRenderer>().Sprite,
            Material = new Material(BlendMode.Additive),
            SortingOrder = Shining,
            Rate = 9,
            Lifetime = (1.5f, 3),
            Speed = (0.05f, 0.25f),
            Direction = (0, 360),
            Sway = 0.3f,
            Size = (0.05f, 0.13f),
            Area = new Vector2(3, 3),
            AlphaOverLife = [0, 0.8f, 0],
        });
    }
}
