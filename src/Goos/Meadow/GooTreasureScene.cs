namespace Pao.Goos.Meadow;

/// <summary>A den under the meadow with five treasure chests and only three keys. A mole has more.</summary>
public sealed class GooTreasureScene : GameScene
{
    const int Chests = 5;

    public override string Path => "Assets/mg_Rulpot/goo_treasure.scena";

    protected override string Drawing => "treasure.svg";

    protected override void SetUp(SceneBuilder scene, Artwork stage, GameKit kit)
    {
        kit.isToy = true;
        GameObject key = stage.Piece("key"), mole = stage.Piece("mole");
        Label count = scene.Number(key, new Vector3(-0.95f, -0.3f, 0), 76);
        count.Color = new Color(255, 247, 230);
        var keys = scene.Add(new RewardParentScript { keyCountText = count, forwardButton = kit.next, addKeysButton = mole });
        kit.next.LocalPosition = new Vector3(8.1f, 1.3f, 0); // beside the chests
        mole.OnTap(keys, r => r.AddKeys());
        mole.Add<GameObjectEvents>().onEnable.Add(mole, m => m.ScaleFrom(0.2f, 0.5f, Ease.OutBack));
        kit.next.OnTap(scene.Add(new Gate { leadsTo = "goo_meadow" }), g => g.Open());
        Chest[] chests = [.. Enumerable.Range(1, Chests).Select(i => stage.Piece($"chest-{i}").AddOnTap(new Chest
        {
            keys = keys,
            lid = stage.Piece($"lid-{i}"),
            find = stage.Piece($"find-{i}"),
            creak = scene.Sound("gate"),
            rattle = scene.Sound("hill"),
            surprise = scene.Sound($"flower-{i}"),
        }, c => c.Open()))];
        kit.hand.Shows(() => new Hint(mole.IsActive ? mole : chests.FirstOrDefault(chest => !chest.find.IsActive)?.GameObject ?? kit.next));
    }
}
