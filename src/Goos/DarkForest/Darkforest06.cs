namespace Pao.Goos.DarkForest;

/// <summary>Light one bush, and watch the fire run all round the forest to the last one.</summary>
sealed class Darkforest06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Campfire("fire");
        level.DryBushes("bushes");
    }
}
