namespace Pao.Goos.DarkForest;

/// <summary>Drops from the leaves put out sticky's candle. Bouncy opens her the dry way to the ivy.</summary>
sealed class Darkforest09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.DryTuft("tuft");
        level.Drops("drops");
        level.Button("button", opens: level.Door("bats", staysOpen: true));
        level.Ivy("ivy");
    }
}
