namespace Pao.Goos.Peak;

/// <summary>Gooey brings a key out of the ice tube. The magnet knocks it off, and it falls down just where sturdy needs one.</summary>
sealed class Hybrid04 : Level
{
    public override void Build(LevelBuilder level)
    {
        KeyMasterScript master = level.Keys("key", ["key-1"], opens: [level.Door("seal", staysOpen: true)], nest: "nest");
        level.Funnel("mouth");
        level.Magnet("magnet", "lane", master);

        // The key fills the tube: nobody gets through without it.
        level.Riddle.Open("tube", now => now.IsDone(KeysBuilding.Taken("key-1")) || now.IsDone(KeysBuilding.Snatched("key-1")));
        level.Riddle.Extras.UnionWith(["tube", "lane"]);
    }
}
