using Mox.Kaprio.App;

namespace Pao.Racing;

/// <summary>A cake table with an open egg box, into which the candies of the race rain.</summary>
static class FinishScreen
{
    const float Above = 6;

    /// <summary>The inside of the box, and a funnel above it.</summary>
    static readonly Vector2[] box = [new(-5.6f, 7), new(-4.3f, 2.2f), new(-4, -2.6f), new(-3.7f, -3.3f),
        new(3.7f, -3.3f), new(4, -2.6f), new(4.3f, 2.2f), new(5.6f, 7)];

    public static void Build(SceneBuilder scene, SceneBehaviour screen, GameKit kit)
    {
        screen.savePlayerPrefsAtEnd = true;
        Artwork table = scene.Draw("Finish/finish.svg", screen.GameObject);
        scene.Add("inside", table.GameObject).Add<EdgeCollider2D>(e =>
            (e.Points, e.Material) = (box, new PhysicsMaterial2D(Friction: 0.4f, Bounce: 0.2f)));
        Character nuli = scene.Friend("nuli", 1520, 1010, table.GameObject), pytt = scene.Friend("pytt", 1760, 1030, table.GameObject);

        GameObject shower = scene.Add("shower", table.GameObject);
        (shower.LocalPosition, shower.SiblingIndex) = (new Vector3(0, Above, 0), table.Piece("box-front").SiblingIndex);
        FinishCandyController counting = shower.Add<FinishCandyController>(f =>
        {
            f.dropSize = new Vector2(6, 0.8f);
            (f.candyPrefab, f.diamondPrefab, f.timeCandyPrefab) = (Candy("red", 0.27f), Candy("diamond", 0.24f), Candy("time", 0.27f));
            (f.characterCandyPrefab, f.trickCandyPrefab, f.superslowTimeCandyPrefab) =
                (Candy("animal", 0.25f), Candy("trick", 0.25f), Candy("slow", 0.7f));
            (f.spawnAudio, f.skipAudio) = (scene.Sound("candy-drops"), scene.Sound("candy-pours"));
            f.totalAmountLabel = scene.BrightNumber(table.Piece("box-front"), new Vector3(-3.1f, 0.75f, 0), 54);
            f.thisRaceCumulativeLabel = scene.BrightNumber(table.Piece("box-front"), new Vector3(3.1f, 0.75f, 0), 72);
            f.snail = Snail.Teach(table.Piece("snail"));
            f.label = AddLabel(scene, table);
            f.defaultCharacter = scene.Add("any animal").Add<CollectibleCharacterProperties>(p =>
                (p.myRibbonSprite, p.myIconPrefab) = (scene.Sprite("Race/faces.svg", "sheep"), Icon("Race/faces.svg", "sheep")));
            f.defaultTrick = scene.Add("any trick").Add<CollectibleTricksProperties>(p =>
                p.myIconPrefab = Icon("Race/tricks.svg", "trick-1"));
        });
        Label notes = scene.Number(table.GameObject, new Vector3(0, -5.1f, 0), 26);
        notes.Rect.Size = new Vector2(1600, 60);
        (notes.GameObject.Tag, notes.SortingOrder) = ("Debug", 2);
        notes.GameObject.IsActive = !AppConfig.IsReleaseBuild;
        counting.label.GameObject.OnTap(counting, c => c.Skip());
        table.Piece("box-front").OnTap(counting, c => c.Skip());
        shower.Add<Applause>(a =>
        {
            a.conductor = nuli;
            a.friend = pytt;
            a.kit = kit;
            a.greeting = scene.Sound("racing-snail-first");
            a.diver = Chick.AddDiver(scene, shower);
            a.feast = table.Piece("feast");
        });
        counting.OnCounted.Add(shower.Need<Applause>(), a => a.End());

        GameObject Icon(string drawing, string piece)
        {
            GameObject icon = scene.Add(piece);
            icon.IsActive = false;
            icon.Add<SpriteRenderer>(r => r.Sprite = scene.Sprite(drawing, piece));
            return icon;
        }

        GameObject Candy(string kind, float radius)
        {
            GameObject candy = table.Piece("candy-" + kind);
            candy.Add<CircleCollider2D>(c => (c.Radius, c.Material) = (radius, new PhysicsMaterial2D(Friction: 0.3f, Bounce: 0.35f)));
            candy.Add<Rigidbody2D>(body => body.Mass = 1);
            candy.OnPress(candy.Add<ScoreCandyTapPhysicsBehaviour>(c => c.tapAudio = scene.Sound("candy-jumps")), c => c.Jump());
            return candy;
        }
    }

    static FinishLabel AddLabel(SceneBuilder scene, Artwork table)
    {
        GameObject plate = table.Piece("plate");
        return plate.Add<FinishLabel>(label =>
        {
            for (int i = 0; i < 3; i++)
            {
                Label number = scene.BrightNumber(plate, Vector3.Zero, 96);
                number.FitsRect = true;
                label.places.Add((scene.Add("picture", plate).Add<SpriteRenderer>(), number));
            }
        });
    }
}
