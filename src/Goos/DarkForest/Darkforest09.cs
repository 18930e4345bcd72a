namespace Pao.Goos.DarkForest;

/// <summary>Drops from the leaves put out sticky's candle. She takes the dry way to the ivy.</summary>
sealed class Darkforest09 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.DryTuft("tuft");
        level.Drops("drops");
        level.Riddle.Extras.Add("drops"); // there is a dry way, too
        level.Ivy("ivy");
    }
}
