namespace Pao.Games.Disco;

/// <summary>
/// A disco in an igloo. It gets so warm from dancing that the roof melts, and the snowman who plays the records too; at last everybody
/// dances under the northern lights.
/// </summary>
public sealed partial class DiscoScene : GameScene
{
    const float MusicVolume = 0.7f, StarSize = 1.16f;

    /// <summary>Small fingers keep up with it until the roof has melted.</summary>
    const float GetsFasterBy = 0.03f;

    protected override string Drawing => "disco.svg";

    protected override void SetUp(SceneBuilder scene, Artwork hall, GameKit kit)
    {
        var music = scene.Add("music").Add(new AudioSource { Clip = scene.Sound("disco"), Loop = true, Volume = MusicVolume });
        Igloo igloo = AddIgloo(scene, hall, kit, music);
        DiscoController dancer = AddDancer(scene, hall, music, igloo);
        Label score = AddBlaster(scene, hall, music);
        AddLights(hall, dancer);
        DiscoBtnColorController pads = AddPads(scene, hall, score);
        kit.OnSeen.Add(dancer, d => d.Welcome());
        kit.GameObject.Add(new DiscoHints { kit = kit, pads = pads });
    }

    static DiscoController AddDancer(SceneBuilder scene, Artwork hall, AudioSource music, Igloo igloo)
    {
        Character dovre = scene.Character("dovre", hall.Piece("dancer"));
        dovre.GameObject.LocalScale = new Vector3(StarSize, StarSize, 1);
        DiscoMoves.TeachStar(dovre.Need<Animator>());
        dovre.GameObject.Add(new InTheBeat { music = music });
        var dancer = dovre.GameObject.Add(new DiscoController
        {
            igloo = igloo,
            audioSourceMusic = music,
            audioSourceParticles = scene.Add("particles").Add<AudioSource>(),
            floor = hall.Piece("floor"),
            floor2 = hall.Piece("floor-2"),
            light = hall.Piece("light"),
            stroboLight = hall.Piece("strobe"),
            ghettoBlaster = hall.Piece("blaster"),
            reflections = hall.Piece("dots"),
            discoBalls = [hall.Piece("ball-1"), hall.Piece("ball-2")],
            vinyls = [hall.Piece("record")],
            accessories = [Wear("scarf", "body"), Wear("glasses", "hat"), Wear("chain", "body"), Wear("bulbs", "hat")],
            audioRavav = [scene.Sound("disco-hot"), scene.Sound("disco-swing"), scene.Sound("disco-more"), dovre.voice["silliness"]],
            audioRavavBoogie = scene.Sound("disco-boogie"),
            audioRavavFalls = scene.Sound("disco-hoppsan"),
            audioRavavHehe = dovre.voice["joy"],
            audioParticles = scene.Sound("snowfall"),
            particles = Snow(scene, hall),
            particles2 = Sparks(scene, hall),
            particles3 = Steam(scene, hall),
        });
        dovre.GameObject.OnTap(dancer, d => d.MouthHappy(true));
        return dancer;

        GameObject Wear(string thing, string over)
        {
            GameObject worn = scene.Add(thing, dovre.Piece(over));
            worn.Add(new SpriteRenderer { Sprite = scene.Sprite("wardrobe.svg", thing) });
            worn.IsActive = thing == "scarf";
            return worn;
        }
    }

    static Igloo AddIgloo(SceneBuilder scene, Artwork hall, GameKit kit, AudioSource music)
    {
        DiscJockey jockey = AddJockey(scene, hall, music);
        hall.Piece("record").IsActive = false;
        Fill(hall.Piece("aurora"), scene.Pattern("sheets.svg", "aurora"), new Vector2(19.2f, 4.3f), 0.02f);
        Fill(hall.Piece("dots"), scene.Pattern("sheets.svg", "dots"), new Vector2(19.2f, 7.7f), 0.05f);
        foreach (string frozen in (string[])["fish", "boot"])
            hall.Prop(frozen, null, new Animation("wriggle").Sound(0, "blub").Swing("", 16, 1));
        Prop wall = hall.Prop("wall", null, new Animation("ring").Sound(0, "clink").Squash("", 0, 0.01f));
        List<GameObject> ice = [];
        for (int i = 1; hall.Has($"ice-{i}"); i++) ice.Add(hall.Piece($"ice-{i}").OnTap(wall, w => w.Tap()));
        return hall.Piece("roof").Add(new Igloo
        {
            kit = kit,
            jockey = jockey,
            puddle = hall.Piece("puddle"),
            roof = ice,
            neighbours = [AddNeighbour("tirra", 1), AddNeighbour("silke", 2)],
            drops = Drops(scene, hall),
            drip = scene.Sound("drip"),
            freeze = scene.Sound("freeze"),
        });

        Character AddNeighbour(string name, int place)
        {
            Character neighbour = scene.Friend(name, hall.Piece($"outside-{place}"));
            neighbour.Face(right: place == 1);
            LetDance(neighbour, music);
            neighbour.GameObject.IsActive = false;
            return neighbour;
        }
    }

    static void LetDance(Character guest, AudioSource music)
    {
        DiscoMoves.TeachCrowd(guest.Need<Animator>());
        guest.GameObject.Add(new InTheBeat { music = music });
    }

    static DiscJockey AddJockey(SceneBuilder scene, Artwork hall, AudioSource music)
    {
        GameObject booth = hall.Piece("booth"), left = hall.Piece("hand-left"), right = hall.Piece("hand-right");
        Sprite eyes = scene.Pattern("sheets.svg", "eyes"), mouths = scene.Pattern("sheets.svg", "mouths"),
            hands = scene.Pattern("sheets.svg", "hands");
        foreach (string eye in (string[])["eye-left", "eye-right"]) Sheet.Put(hall.Piece(eye), eyes, 2, 2);
        foreach (GameObject hand in (GameObject[])[left, right]) Sheet.Put(hand, hands, 4, 2);
        Sheet.Put(hall.Piece("mouth"), mouths, 3, 2);
        AddArm(left, -1);
        AddArm(right, 1);
        StageMoves.TeachJockey(booth.GetOrAdd<Animator>());
        booth.Add(new InTheBeat { music = music });
        booth.Add(new EyeAnimator
        {
            LeftEye = hall.Piece("eye-left"),
            RightEye = hall.Piece("eye-right"),
            divX = 2,
            divY = 2,
            LeftEyeExpression = DiscJockey.Shut,
        });
        booth.Add(new MouthAnimator
        {
            Mouth = hall.Piece("mouth"),
            divX = 3,
            divY = 2,
            MouthExpression = DiscJockey.Laughing,
        });
        booth.Add(new HandsAnimator
        {
            LeftHand = left,
            RightHand = right,
            LeftHandController = left.Add(new HandController { IsFlipped = true }),
            RightHandController = right.Add<HandController>(),
        });
        var jockey = booth.Add(new DiscJockey
        {
            body = hall.Piece("dj"),
            scratch = scene.Sound("scratch"),
            complaints = [scene.Sound("disco-melting"), scene.Sound("disco-tummy"), scene.Sound("disco-head")],
        });
        booth.OnTap(jockey, j => j.Scratch());
        return jockey;

        void AddArm(GameObject hand, int side)
        {
            GameObject arm = scene.Add("arm", booth);
            arm.SiblingIndex = hall.Piece("desk").SiblingIndex;
            arm.Add(new LineRenderer { Width = 0.15f, Color = new Color(0x8B, 0x56, 0x40), HasRoundEnds = true });
            arm.Add(new TwigArm { body = hall.Piece("dj"), hand = hand, side = side });
        }
    }

    static DiscoBtnColorController AddPads(SceneBuilder scene, Artwork hall, Label score)
    {
        GameObject row = hall.Piece("pads");
        List<GameObject> pads = [.. Enumerable.Range(1, 5).Select(i => hall.Piece($"pad-{i}"))];
        foreach (GameObject pad in pads)
        {
            pad.Add(new TouchArea { Area = new RectF(-1.2f, -0.4f, 2.4f, 2) });
            pad.Add<AudioSource>();
        }
        row.Add(new TouchArea { Area = new RectF(-6.2f, -5.2f, 12.4f, 2) });
        hall.Piece("disco-again").Add<TouchArea>();
        StageMoves.TeachPads(row.GetOrAdd<Animator>(), pads.Count);
        return scene.Add(new DiscoBtnColorController
        {
            btnAgain = hall.Piece("disco-again"),
            btnDanceBtn = row,
            animBtn = row.Need<Animator>(),
            scoreTxt = score,
            buttons = pads,
            audioBtn = scene.Sound("note"),
            audioBtnError = scene.Sound("wrong"),
            audioBtnAgain = scene.Sound("again"),
            danceSpeedX = GetsFasterBy,
        });
    }

    /// <summary>A repeating picture over a whole area, which wanders.</summary>
    static void Fill(GameObject place, Sprite picture, Vector2 size, float speed)
    {
        place.Add<SpriteRenderer>(r =>
        {
            (r.Sprite, r.Size) = (picture, size);
            r.OwnMaterial.TextureScale = size / picture.Size;
        });
        place.Add(new UVRotate { URotateSpeed = speed });
    }
}
