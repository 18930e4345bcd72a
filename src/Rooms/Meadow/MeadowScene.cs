using Pao.Games.Climbing;
using Pao.Games.Moles;

namespace Pao.Rooms.Meadow;

/// <summary>A morning in which everybody is at home, and some have gone up into the sky.</summary>
public sealed class MeadowScene : HubRoom
{
    protected override string Drawing => "meadow.svg";

    protected override void Furnish(SceneBuilder scene, Artwork room)
    {
        room.GameObject.Add<Invitation>();
        room.Piece("layer-sky").Add(new Ambience { day = "morning", night = "evening" });
        room.Alive("sheep-cloud", Sky.Graze);
        room.Alive("night-fireflies", Ground.Glow);
        Smoke.From(room.Piece("puff"));
        foreach (string eyes in (string[])["sheep-eyes", "owl-pupils", "frog-eyes", "lamb-eyes"]) room.Piece(eyes).Add<Blinking>();

        AddProps(room);
        DressTree(room);
        AddTeapot(scene, room);
        AddLaundry(scene, room);
        AddBalloon(scene, room);
        Bee.Add(scene, room);
        // At night a light comes along above the finger, where it hides nobody who is touched. Farther from the hub's camera it would be
        // behind the meadow.
        room.Piece("night-wisp").Add(new MoveAlongFinger { zOffset = 8 })
            .GameObject.Add(new ScrollDepth { Artwork = room }); // not seen in the room next door
    }

    static void AddProps(Artwork room)
    {
        room.Prop("sun", null, Sky.Hide);
        room.Prop("sheep-cloud", Sky.Walk, Sky.Rain, Sky.Sneeze);
        room.Prop("tree", null, Tree.Look, Tree.Laugh);
        room.Prop("canopy", null, Tree.Rustle, Tree.Elephant);
        room.Prop("owl-home", Tree.Sleep, Tree.Hoot, Tree.Grumble);
        room.Prop("dangler", Tree.Hang, Tree.Stretch).GameObject.Opens<ClimbingScene>();
        room.Prop("swing", Tree.Dangle, Tree.Ride);
        room.Prop("door", null, House.Visit);
        room.Prop("pond", null, Pond.Fish);
        room.Prop("reeds", Pond.Hum, Pond.Flute);
        room.Prop("boat", Pond.Bob, Pond.Croak, Pond.Swap);
        room.Prop("mole-home", Ground.Sniff, Ground.Duck, Ground.Travel);
        room.Prop("mole-choir", Ground.Sulk, Ground.Chord).GameObject.Opens<MolesScene>();
        room.Prop("mushrooms", null, Ground.Lift);
        for (int flower = 1; flower <= 3; flower++) room.Prop($"poppy-{flower}", null, Ground.Nod(flower));
    }

    /// <summary>It bears cherries, or a nest, a lost kite, snow.</summary>
    static void DressTree(Artwork room)
    {
        Sprite? Of(string piece) => room.Piece(piece).Need<SpriteRenderer>().Sprite;
        room.Piece("on-tree").Add(new SeasonSprite
        {
            UseSprites = true,
            SummerSprite = Of("on-tree"),
            SpringSprite = Of("on-tree-in-spring"),
            AutumnSprite = Of("on-tree-in-autumn"),
            WinterSprite = Of("on-tree-in-winter"),
        });
    }

    static void AddTeapot(SceneBuilder scene, Artwork room)
    {
        GameObject teapot = room.Piece("teapot"), hill = room.Piece("layer-mid"), holder = scene.Add("flowers in the air", hill);
        teapot.Add<Animator>(House.TeachTeapot);
        var pane = room.Piece("window").Need<SpriteRenderer>();
        pane.FlipX = true;
        var window = pane.GameObject.Add(new OrvikHouseWindow_Controller
        {
            windowSpriteRenderer = pane,
            houseMain = teapot,
            flowerParticlesHolder = holder,
            flowerPath = room.Line(hill, (1318, 500), (1210, 470), (1080, 250), (860, 200), (760, 420), (900, 600), (1110, 520),
                (1250, 330), (1420, 220), (1600, 330)),
            flowerSound = AddSound(scene, teapot, "teapot-dance"),
            doorSound = AddSound(scene, teapot, "window-bang"),
            psList = [.. Enumerable.Range(1, 3).Select(i => House.Blossoms(holder, room.Piece($"blossom-{i}")))],
        });
        teapot.OnTap(window, w => w.OnTouchStart());
    }

    static void AddLaundry(SceneBuilder scene, Artwork room)
    {
        GameObject laundry = room.Piece("laundry");
        laundry.AddSound(scene.Sound("laundry-polka")).Loop = true;
        laundry.AddOnTap<BanderollController>(l => l.OnBanderollTapped());
        House.TeachLaundry(laundry.Need<Animator>());
    }

    static void AddBalloon(SceneBuilder scene, Artwork room)
    {
        var balloon = room.Piece("balloon").Add(new Balloon
        {
            balloonPath = room.Line(room.GameObject, (1160, 846), (1330, 560), (1640, 300), (1480, 170), (1120, 420), (860, 160),
                (700, 420), (960, 640), (1300, 700), (1010, 420), (760, 560), (690, 930)),
            rotateDegPerSec = 560,
            deflateSound = scene.Sound("balloon-flies"),
            inflateSound = scene.Sound("balloon-grows"),
        });
        balloon.GameObject.OnTap(balloon, b => b.OnBalloonTap());

        GameObject animal = room.Piece("lamb");
        animal.Add<Prop>(p => p.Learn(Ground.Chew, [Ground.Fly, Ground.Fall]));
        animal.OnTap(animal.Add(new Lamb { balloon = balloon }), l => l.Jump());
    }

    static AudioSource AddSound(SceneBuilder scene, GameObject parent, string name) =>
        scene.Add($"sound of {name}", parent).AddSound(scene.Sound(name));
}
