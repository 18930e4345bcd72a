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
        var washing = scene.Add<SortingController>(s =>
        {
            s.host = rassel;
            s.sortingObjects = [Pair("cup", "Cup"), Pair("spoon", "Spoon"), Pair("plate", "Plate")];
            (s.minSpawn, s.maxSpawn) = (2, Most + 1);
            (s.boundsSize, s.boundOffset) = (new Vector2(-2.2f, 0.2f), new Vector2(0, -3.5f));
            s.dropItem = new SimpleAudio(scene.Sound("splash"), scene.Sound("not-there"));
            (s.fanfare, s.introVO, s.fanfareVO) =
                (new SimpleAudio(scene.Sound("stage-done")), scene.Sound("wash-up"), scene.Sound("washed"));
            s.nextScene = new SceneReference(new MathShootingScene().Path);
        });
        kit.hand.Shows(washing.NextMove);

        SortingObjectPair Pair(string kind, string item) =>
            new(scene.Crate(lake, kind, rassel, height: 4, Most), scene.Item<SortingObject>(lake.GameObject, "lake.svg", item));
    }
}
