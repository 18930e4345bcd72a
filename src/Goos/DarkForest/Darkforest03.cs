namespace Pao.Goos.DarkForest;

/// <summary>A small flame sits on the path. Gooey sits down on it: psst.</summary>
sealed class Darkforest03 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Flame("flame", smoulderTime: 12);
    }
}
