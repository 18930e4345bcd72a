using Pao.Goos.Journey;

namespace Pao.Goos.Meadow;

/// <summary>Nothing to solve: four goos to throw, squeeze, stack and tickle. Seen from the side, so that they fall.</summary>
public sealed class GooMeadowScene : GameScene
{
    /// <summary>
    /// How much of the game's world is seen, so that the goos are large, and how many units of the drawing are one of it.
    /// </summary>
    const float Height = 14, Unit = 1080 / Height;

    /// <summary>Stronger hands than in a level: here goos are heavy, and want to fly.</summary>
    const float Strength = 2.2f, HighestSpeed = 7, AirDrag = 0.5f, Weight = 17;

    /// <summary>So that a goo hangs still under the finger instead of swinging about it.</summary>
    const float HeldDrag = 9;

    /// <summary>In the drawing. They drop in.</summary>
    static readonly Dictionary<string, Vector2> places = new()
    {
        [GooKind.Bouncy] = new(1480, 560), [GooKind.Gooey] = new(720, 560),
        [GooKind.Sticky] = new(1640, 300), [GooKind.Sturdy] = new(225, 600),
    };

    public override string Path => "Assets/mg_Rulpot/goo_meadow.scena";

    protected override string Drawing => "meadow.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        kit.isToy = true;
        View.OrthographicSize = Height / 2;
        stage.GameObject.LocalScale = new Vector3(Screen.UnitsPerWorldUnit / Unit, Screen.UnitsPerWorldUnit / Unit, 1);
        scene.Add<PhysicsSettingsAdapter>();
        scene.Add(new Weather { gravity = new Vector2(0, -Weight) });

        Sky.Build(scene, stage, ToGame);
        Solid(scene, "ground", 960, 1100, 2400, 400);
        Solid(scene, "hedge", -60, 100, 280, 2400);
        GameObject tree = Solid(scene, "tree", 1930, 100, 250, 2400);
        Solid(scene, "sky", 960, -900, 2400, 200);
        Solid(scene, "branch", 1640, 496, 360, 40);
        Solid(scene, "roof", 1505, 744, 400, 40);
        AddMushroom(scene, stage);
        AddSeesaw(scene, stage);
        AddHill(scene, stage);
        AddHollow(scene);
        for (int i = 1; i <= 5; i++) AddFlower(scene, stage.Piece($"flower-{i}"), i);

        var gate = stage.Piece("gate").Add(new Gate { leadsTo = "goo_garden", creak = scene.Sound("gate") });
        tree.OnTap(gate, g => g.Open()); // the trunk lies before its door
        stage.Piece("chest").AddOnTap(new Gate { leadsTo = "goo_treasure", creak = scene.Sound("gate") }, g => g.Open());
        GameObject[] goos = GooBuilder.BuildAll(scene, kind => ToGame(places[kind.Name].X, places[kind.Name].Y));
        foreach (GameObject goo in goos) MakeHeavy(goo);
        foreach (string near in (string[])["roof", "front"]) stage.Piece(near).Need<SpriteRenderer>().SortingOrder = 1;
        Butterfly.Build(scene, stage.Piece("butterfly"), [.. goos.Select(goo => goo.Find("Hat")!)]);
        SimpleTouchManager.Build(scene);
        MusicControl.Build(scene);
        CursorEffectScript.Build(scene, kit, scene.Sprite(GooSoul.Effects, "bubble"));

        GameObject up = scene.Add("up there");
        up.Position = new Vector3(ToGame(900, 300), 0);
        kit.hand.Shows(() => ToyRoomScene.Call(goos, up));
    }

    static void MakeHeavy(GameObject goo)
    {
        goo.Need<Rigidbody2D>().Drag = AirDrag;
        GameObject node = goo.Find("Wall")!;
        node.Need<Rigidbody2D>().Drag = AirDrag;
        node.Need<CircleCollider2D>().Material = new PhysicsMaterial2D(1); // or nobody could stand on anybody
        var handle = goo.Find("Handle")!.Need<TouchHandleScript>();
        (handle.forceMultiplier, handle.highestSpeed, handle.heldDrag) = (Strength, HighestSpeed, HeldDrag);
        goo.Need<Collider2D>().Material = new PhysicsMaterial2D(1);
        (handle.disablePhysicsMaterialOnTouch, handle.rotateToVelocity) = (true, true);
        handle.rotateMesh = goo.Name == GooKind.Bouncy; // turns somersaults
        foreach (string part in (string[])["Shadow", "MoveStart"]) goo.Find(part)!.IsActive = false;
    }

    static void AddMushroom(SceneBuilder scene, Artwork stage)
    {
        GameObject cap = Solid(scene, "mushroom cap", 450, 764, 270, 70);
        cap.AddOnTap(new Trampoline { drawn = stage.Piece("mushroom"), boing = scene.Sound("boing") }, t => t.Wobble());
    }

    static void AddSeesaw(SceneBuilder scene, Artwork stage)
    {
        GameObject plank = scene.Add("seesaw");
        (plank.Tag, plank.Layer, plank.Position) = ("Wall", GooLayers.Wall, new Vector3(ToGame(930, 840), 0));
        plank.Add(new Rigidbody2D { Mass = 1.5f, AngularDrag = 1.5f, IsSmooth = true });
        plank.Add(new BoxCollider2D { Size = new Vector2(600, 30) / Unit, Material = new PhysicsMaterial2D(1) });
        plank.Add(new HingeJoint2D { Limits = (-9, 9) });
        plank.Add(new Seesaw { knock = scene.Sound("boing") });
        stage.Piece("plank").Add(new FollowRotation { target = plank });
    }

    static void AddHill(SceneBuilder scene, Artwork stage) => stage.Piece("hill").AddOnTap(new SleepyHill
    {
        asleep = stage.Piece("hill-asleep"),
        awake = stage.Piece("hill-awake"),
        yawn = scene.Sound("hill"),
    }, h => h.Wake());

    /// <summary>Where the drawing has a hole in the trunk.</summary>
    static void AddHollow(SceneBuilder scene)
    {
        GameObject hollow = scene.Add("hollow");
        (hollow.Layer, hollow.Position) = (GooLayers.Touchable, new Vector3(ToGame(1812, 250), 0));
        hollow.Add(new CircleCollider2D { Radius = 0.55f, IsTrigger = true });
        hollow.Add(new HollowTree { crown = ToGame(1600, 90) });

        // Whoever is carried up into the leaves is shaken off.
        GameObject leaves = scene.Add("leaves");
        (leaves.Layer, leaves.Position, leaves.LocalAngle) = (GooLayers.Touchable, new Vector3(ToGame(1790, 30), 0), 150);
        leaves.Add(new CircleCollider2D { Radius = 0.9f, IsTrigger = true });
        leaves.Add<RemoveTouchOnEnterScript>();
    }

    static void AddFlower(SceneBuilder scene, GameObject flower, int number)
    {
        var bell = flower.AddOnTap(new BellFlower { note = scene.Sound($"flower-{number}") }, b => b.Ring());
        GameObject cup = scene.Add($"cup-{number}");
        (cup.Layer, cup.Position) = (GooLayers.Touchable, flower.Position + new Vector3(0, 1.5f, 0));
        cup.Add(new CircleCollider2D { Radius = 0.5f, IsTrigger = true });
        cup.Add(new Visited { bell = bell });
    }

    static GameObject Solid(SceneBuilder scene, string name, float x, float y, float width, float height)
    {
        GameObject solid = scene.Add(name);
        (solid.Tag, solid.Layer, solid.Position) = ("Wall", GooLayers.Wall, new Vector3(ToGame(x, y), 0));
        solid.Add(new BoxCollider2D { Size = new Vector2(width, height) / Unit, Material = new PhysicsMaterial2D(1) });
        return solid;
    }

    static Vector2 ToGame(float x, float y) => new((x - 960) / Unit, (540 - y) / Unit);
}
