/*
 * Puts the finish together from one drawing: the box as a collider, the candy templates, the
 * label, the snail and two friends. Build hangs both FinishCandyController and Applause on the
 * shower above the box. Taps on the label or the box front go to Skip, and when all is counted
 * OnCounted calls Applause.End. The local functions Icon and Candy turn pieces of drawings into
 * templates, which the controller and its label copy.
 */
using Mox.Kaprio.App;

namespace Pao.Racing;

/// <summary>A cake table with an open egg box, into which the candies of the race rain.</summary>
static class FinishScreen
{
    /// <summary>
    /// Below the funnel's top at 7, so candies start between its sides: the shower reaches 0.4
    /// higher and 3 to each side.
    /// </summary>
    const float Above = 6;

    /// <summary>The inside of the box, and a funnel above it.</summary>
    static readonly Vector2[] box = [new(-5.6f, 7), new(-4.3f, 2.2f), new(-4, -2.6f), new(-3.7f, -3.3f),
        new(3.7f, -3.3f), new(4, -2.6f), new(4.3f, 2.2f), new(5.6f, 7)];

    public static void Build(SceneBuilder scene, SceneBehaviour screen, GameKit kit)
    {
        screen.savePlayerPrefsAtEnd = true;
        Artwork table = scene.Draw("Finish/finish.svg", screen.GameObject);
        // An open line and not a closed shape, so that candies can come in at the top and are held
        // by the sides and the bottom.
        scene.Add("inside", table.GameObject).Add(new EdgeCollider2D
        {
            Points = box,
            Material = new PhysicsMaterial2D(Friction: 0.4f, Bounce: 0.2f),
        });
        Character nuli = scene.Friend("nuli", 1520, 1010, table.GameObject), pytt = scene.Friend("pytt", 1760, 1030, table.GameObject);

        // It takes the place of box-front among its siblings, and the candies, copied into the
        // shower, share that place in the order.
        GameObject shower = scene.Add("shower", table.GameObject);
        (shower.LocalPosition, shower.SiblingIndex) = (new Vector3(0, Above, 0), table.Piece("box-front").SiblingIndex);
        // The templates are made while this is being filled in, so the table must be drawn before.
        // The default animal and trick serve only ForceResults, for a trial.
        FinishCandyController counting = shower.Add(new FinishCandyController
        {
            dropSize = new Vector2(6, 0.8f),
            candyPrefab = Candy("red", 0.27f),
            diamondPrefab = Candy("diamond", 0.24f),
            timeCandyPrefab = Candy("time", 0.27f),
            characterCandyPrefab = Candy("animal", 0.25f),
            trickCandyPrefab = Candy("trick", 0.25f),
            superslowTimeCandyPrefab = Candy("slow", 0.7f),
            spawnAudio = scene.Sound("candy-drops"),
            skipAudio = scene.Sound("candy-pours"),
            totalAmountLabel = scene.BrightNumber(table.Piece("box-front"), new Vector3(-3.1f, 0.75f, 0), 54),
            thisRaceCumulativeLabel = scene.BrightNumber(table.Piece("box-front"), new Vector3(3.1f, 0.75f, 0), 72),
            snail = Snail.Teach(table.Piece("snail")),
            label = AddLabel(scene, table),
            defaultCharacter = scene.Add("any animal").Add(new CollectibleCharacterProperties
            {
                myRibbonSprite = scene.Sprite("Race/faces.svg", "sheep"),
                myIconPrefab = Icon("Race/faces.svg", "sheep"),
            }),
            defaultTrick = scene.Add("any trick").Add(new CollectibleTricksProperties
            {
                myIconPrefab = Icon("Race/tricks.svg", "trick-1"),
            }),
        });
        // Report finds this label by its tag and adds each count to it. In a release build it is
        // inactive.
        Label notes = scene.Number(table.GameObject, new Vector3(0, -5.1f, 0), 26);
        notes.Rect.Size = new Vector2(1600, 60);
        (notes.GameObject.Tag, notes.SortingOrder) = ("Debug", 2);
        notes.GameObject.IsActive = !AppConfig.IsReleaseBuild;
        // Label and box front do the same, so a tap on either pours.
        counting.label.GameObject.OnTap(counting, c => c.Skip());
        table.Piece("box-front").OnTap(counting, c => c.Skip());
        shower.Add(new Applause
        {
            conductor = nuli,
            friend = pytt,
            kit = kit,
            greeting = scene.Sound("racing-snail-first"),
            diver = Chick.AddDiver(scene, shower),
            feast = table.Piece("feast"),
            smile = table.Piece("box-smile"),
        });
        // Only after Applause has been added to the shower, since Need looks for it there at once.
        counting.OnCounted.Add(shower.Need<Applause>(), a => a.End());

        GameObject Icon(string drawing, string piece)
        {
            GameObject icon = scene.Add(piece);
            // Stays off as a template; ShowIcons switches on the copies.
            icon.IsActive = false;
            icon.Add(new SpriteRenderer { Sprite = scene.Sprite(drawing, piece) });
            return icon;
        }

        GameObject Candy(string kind, float radius)
        {
            GameObject candy = table.Piece("candy-" + kind);
            // The radius is given for each kind because the drawn candies differ in size: 0.24 for
            // a diamond, 0.7 for the snail's.
            candy.Add(new CircleCollider2D { Radius = radius, Material = new PhysicsMaterial2D(Friction: 0.3f, Bounce: 0.35f) });
            candy.Add(new Rigidbody2D { Mass = 1 });
            // With a mass of 1 the jump's impulse of 7 adds 7 to the upward speed. Another mass
            // would change the height of the jump.
            candy.OnPress(candy.Add(new ScoreCandyTapPhysicsBehaviour { tapAudio = scene.Sound("candy-jumps") }), c => c.Jump());
            return candy;
        }
    }

    static FinishLabel AddLabel(SceneBuilder scene, Artwork table)
    {
        GameObject plate = table.Piece("plate");
        var label = plate.Add<FinishLabel>();
        // Three places, so up to three kinds stand side by side.
        for (int i = 0; i < 3; i++)
        {
            Label number = scene.BrightNumber(plate, Vector3.Zero, 96);
            number.FitsRect = true;
            // Picture and number must stay a pair, since Show fills both from the same thing. It
            // also sets their positions, so zero will do here.
            label.places.Add((scene.Add("picture", plate).Add<SpriteRenderer>(), number));
        }
        return label;
    }
}
