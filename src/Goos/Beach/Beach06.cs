namespace Pao.Goos.Beach;

/// <summary>A crab with a boxing glove guards the lane. Pass while it winds up, or get a free ride.</summary>
sealed class Beach06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1; // the crab stands at the lower edge
        level.Boxer("boxer");
    }
}
