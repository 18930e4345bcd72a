namespace Pao.Goos.DarkForest;

/// <summary>A glow-worm flies through the brambles to the bath, again and again. Gooey follows.</summary>
sealed class Darkforest02 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.FireFly("way");
    }
}
