namespace Pao.Games.Gears;

/// <summary>Under the stairs, where Rassel has fallen apart. Each machine that runs again finds one of his pieces.</summary>
public sealed class GearsScene : GameScene
{
    /// <summary>Degrees a second, and the strength that lets it stall rather than crush the teeth of wheels that jam.</summary>
    static readonly JointMotor2D drive = new(150, 400);

    /// <summary>Where the wheels lie, and the middle of a machine.</summary>
    static readonly Vector3 rug = new(-0.2f, -3.9f, 0), machinePlace = new(6.6f, -0.3f, 0);

    const float Apart = 2.9f;

    protected override string Drawing => IsShelf ? "shelf.svg" : "cupboard.svg";

    /// <summary>Who comes from the hub may go back to a favourite machine.</summary>
    bool IsShelf => Level == 0 && GP_GearEnd.Unlocked > 0;

    protected override void SetUp(SceneBuilder scene, Artwork cupboard, GameKit kit)
    {
        if (IsShelf)
        {
            MachineShelf.Fill(scene, cupboard, kit);
            return;
        }
        int index = Math.Max(Level, 1) - 1;
        Level level = Gears.Level.All[index];

        Artwork machine = scene.Draw($"machines/{level.Machine}.svg");
        machine.GameObject.LocalPosition = machinePlace;
        machine.GameObject.AddOnTap(new Ticklish { giggle = scene.Sound("giggle"), wriggle = 0, swelling = 0.05f }, t => t.Giggle());
        Wheel goal = AddWheel(scene, "goal", 12, Gears.Level.Goal), driver = AddWheel(scene, "driver", 12, level.Driver);
        var toy = machine.GameObject.Add(new SillyMachine { drawing = machine, goal = goal });

        var train = scene.Add(new GearTrain { driver = driver, goal = goal });
        train.points = [.. level.Pegs.Select(peg => AddPeg(scene, train, peg, level.HasPegs))];
        train.loose = [.. level.Loose.Select((teeth, i) => AddLoose(scene, train, teeth, i, level))];
        driver.Need<HingeJoint2D>().Motor = drive;
        driver.Need<HingeJoint2D>().UsesMotor = true;
        GameObject mouse = AddPiece(scene, "mouse", driver.GameObject);
        mouse.LocalScale = new Vector3(1.25f);
        mouse.Add(new Upright { wheel = driver });
        if (level.IsOneWay) goal.GameObject.Add<Ratchet>();
        scene.Add(new BarrelOrgan { train = train, groan = scene.Sound("groan") });

        Character rassel = scene.Friend("rassel", 205, 1010);
        var host = rassel.GameObject.Add(new Patient { kit = kit, rassel = rassel, found = index });
        var end = goal.GameObject.Add(new GP_GearEnd
        {
            sceneIndex = index,
            audioSource = goal.GameObject.Add<AudioSource>(),
            winAudioClips = [scene.Sound("win-1"), scene.Sound("win-2")],
        });
        end.OnWon.Add(toy, t => t.Surprise());
        end.OnWon.Add(host, h => h.FindPiece());
        end.OnDone.Add(host, h => h.GoOn());

        var tutorial = rassel.GameObject.Add(new GP_TutorialVO { speaker = rassel, line = scene.Sound("gears-help") });
        kit.OnSeen.Add(tutorial, t => t.Begin());
        kit.OnSeen.Add(host, h => h.Begin());
        kit.again.OnTap(host, h => h.StartOver());
        kit.hand.Shows(() => end.won ? null : train.NextMove(), train.ShowHow);
        cupboard.Prop("wrench", null, Tools.Nod);
        cupboard.Prop("oilcan", null, Tools.Squirt);
    }

    internal static GameObject AddPiece(SceneBuilder scene, string name, GameObject? parent = null)
    {
        GameObject piece = scene.Add(name, parent);
        piece.Add(new SpriteRenderer { Sprite = scene.Sprite("wheels.svg", name) });
        return piece;
    }

    internal static GameObject AddTicklishWheel(SceneBuilder scene, string name)
    {
        GameObject piece = AddPiece(scene, name);
        piece.AddOnTap(new Ticklish { giggle = scene.Sound("giggle"), wriggle = 0, swelling = 0.15f }, t => t.Giggle());
        return piece;
    }

    static Wheel AddWheel(SceneBuilder scene, string name, int teeth, Vector2 place, bool isPlaced = true)
    {
        GameObject piece = AddTicklishWheel(scene, name);
        piece.LocalPosition = new Vector3(place, 0);
        return piece.Add(new Wheel { teeth = teeth, startsPlaced = isPlaced }, w =>
        {
            w.Need<PolygonCollider2D>().Points = Wheel.Outline(teeth);
            w.Need<PolygonCollider2D>().Material = new PhysicsMaterial2D { Friction = 0 };
        });
    }

    static GP_AttachPoint AddPeg(SceneBuilder scene, GearTrain train, Peg peg, bool isSeen)
    {
        GameObject piece = AddPiece(scene, "peg");
        piece.Need<SpriteRenderer>().Enabled = isSeen;
        piece.LocalPosition = new Vector3(peg.X, peg.Y, 0);
        return piece.Add(new GP_AttachPoint { train = train, teeth = peg.Teeth });
    }

    static GP_Dragable AddLoose(SceneBuilder scene, GearTrain train, int teeth, int number, Level level)
    {
        Vector2 place = new(rug.X + (number - (level.Loose.Length - 1) / 2f) * Apart, rug.Y);
        GameObject tray = scene.Add("tray");
        tray.LocalPosition = new Vector3(place, 0);
        Wheel wheel = AddWheel(scene, $"wheel-{teeth}", teeth, place, isPlaced: false);
        GameObject shadow = AddPiece(scene, $"shadow-{teeth}", wheel.GameObject), face = AddPiece(scene, "face", wheel.GameObject);
        shadow.LocalPosition = new Vector3(0, 0, 0.05f);
        shadow.Need<SpriteRenderer>().Enabled = false;
        GameObject asleep = AddPiece(scene, "asleep", face), singing = AddPiece(scene, "singing", face);
        face.Add(new Singer { wheel = wheel, asleep = asleep, singing = singing });
        return wheel.GameObject.Add(new GP_Dragable
        {
            train = train,
            tray = tray,
            useAttachPoints = level.HasPegs,
            spriteRenderer = wheel.Need<SpriteRenderer>(),
            shadowRenderer = shadow.Need<SpriteRenderer>(),
            legalDropClip = scene.Sound("click"),
            illegalDropClip = scene.Sound("clonk"),
            audioSource = wheel.GameObject.Add<AudioSource>(),
        });
    }
}
