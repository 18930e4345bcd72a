namespace Pao.Games.FruitCatch;

/// <summary>Night has come, and all that is left of supper falls onto a heap.</summary>
public sealed class FruitCatchEndScene : GameScene
{
    /// <summary>However much was eaten, all of it falls within so many seconds.</summary>
    const float LongestRain = 5;

    /// <summary>From the last core until the tree has been seen.</summary>
    const float TimeForTree = 6;

    static readonly Color ink = new(58, 42, 68);

    protected override string Drawing => "glade.svg";

    protected override void SetUp(SceneBuilder scene, Artwork glade, GameKit kit)
    {
        scene.Add("ground").Add(new BoxCollider2D { Size = new Vector2(40, 4), Offset = new Vector2(0, -6.6f) });
        foreach (int side in (int[])[-1, 1])
            scene.Add("side").Add(new BoxCollider2D { Size = new Vector2(2, 40), Offset = new Vector2(side * 9.8f, 10) });

        FruityEndController harvest = AddHarvest(scene, glade, kit);
        GameObject tree = glade.Piece("tree");
        tree.Add<Animator>(a =>
        {
            a.State(Prop.Rest, GladeActs.Grow).To("stands");
            a.State("stands", GladeActs.Breeze.Loop());
        });
        glade.Prop("moon", null, GladeActs.Moon);
        glade.Piece("moon-eyes").Add<Blinking>();

        var end = scene.Add(new CoreTree
        {
            kit = kit,
            harvest = harvest,
            tree = tree,
            guest = scene.Friend("tirra", 1600, 1000),
            grows = scene.Sound("grows"),
            aTree = scene.Sound("fruit-tree"),
        });
        kit.OnSeen.Add(end, e => e.Begin());
        kit.hand.Shows(() => kit.again.IsActive ? new Hint(kit.again) : null);
    }

    static FruityEndController AddHarvest(SceneBuilder scene, Artwork glade, GameKit kit)
    {
        GameObject core = scene.Add("core");
        core.IsActive = false;
        core.Add(new EndItemController
        {
            sprites = [.. new[] { "apple", "pear", "plum", "strawberry" }.Select(fruit => scene.Sprite("fruit.svg", $"core-{fruit}"))],
        });

        Label number = scene.Number(glade.Piece("sign"), new Vector3(0.54f, 2.13f, 0), 90);
        number.Color = ink;
        glade.Piece("sign").PutAt(1); // The heap may grow higher.

        GameObject sky = scene.Add("harvest");
        sky.IsActive = false;
        sky.LocalPosition = new Vector3(0, 7, 0);
        sky.AddSound(scene.Sound("plop"));
        sky.Add(new ChangeSceneFromTouch { Enabled = false, sceneToLoad = new SceneReference(new FruitCatchScene().Path) });
        return sky.Add(new FruityEndController
        {
            item = core,
            textObject = number,
            playAgainBtn = kit.again,
            SceneToLoad = "FruitCatch",
        }, f =>
        {
            // A touch before would take the tree away.
            int eaten = Preferences.GetInt(PrefabSpawner.ScoreKey);
            if (eaten == 0) return;
            f.waitTime = MathF.Min(f.waitTime, LongestRain / eaten);
            f.restartDelay = eaten * f.waitTime + TimeForTree;
        });
    }
}
