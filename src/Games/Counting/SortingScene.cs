namespace Pao.Games.Counting;

/// <summary>After the meal: Rassel boils the water, and everything is washed in the lake.</summary>
public sealed class SortingScene : GameScene
{
    const int Most = 3;

    public override string Path => "Assets/Games/mg_Math_3.scena";

    protected override string Drawing => "lake.svg";

    protected override void SetUp(SceneBuilder scene, Artwork lake, GameKit kit)
    {
        lake.Prop("sunset", null, GardenActs.Yawn);
        lake.Prop("duck", GardenActs.Bob, GardenActs.Dip);
        Character rassel = scene.Friend("rassel", 210, 720);
        var washing = scene.Add(new SortingController
        {
            host = rassel,
            sortingObjects = [Pair("cup", "Cup"), Pair("spoon", "Spoon"), Pair("plate", "Plate")],
            minSpawn = 2,
            maxSpawn = Most + 1,
            boundsSize = new Vector2(-2.2f, 0.2f),
            boundOffset = new Vector2(0, -3.5f),
            dropItem = new SimpleAudio(scene.Sound("splash"), scene.Sound("not-there")),
            fanfare = new SimpleAudio(scene.Sound("stage-done")),
            introVO = scene.Sound("wash-up"),
            fanfareVO = scene.Sound("washed"),
            nextScene = new SceneReference(new MathShootingScene().Path),
        });
        kit.hand.Shows(washing.NextMove);

        SortingObjectPair Pair(string kind, string item) =>
            new(scene.Crate(lake, kind, rassel, height: 4, Most), scene.Item<SortingObject>(lake.GameObject, "lake.svg", item));
    }
}
