namespace Pao.Goos.DarkForest;

/// <summary>Only roots hold a round stone. Singe them, and it bowls over nine sleepy skittles in the way.</summary>
sealed class Darkforest08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Campfire("fire");
        level.Skittles("skittles", roots: "roots", groove: "groove");
        level.Stage.Piece("ball").SetParent(level.Things.Find("groove")!.Need<DoNotMoveRock>().look);
    }
}
