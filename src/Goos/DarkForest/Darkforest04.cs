namespace Pao.Goos.DarkForest;

/// <summary>Sticky takes fire along like a candle, and burns the dry bush out of the way.</summary>
sealed class Darkforest04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Campfire("fire");
        level.DryTuft("tuft");
        level.DryBush("bush");
    }
}
