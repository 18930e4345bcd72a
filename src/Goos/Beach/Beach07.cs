namespace Pao.Goos.Beach;

/// <summary>The spider crab mends every net. Roll a stone on her hole, and she goes to bed.</summary>
sealed class Beach07 : Level
{
    public override void Build(LevelBuilder level) => level.Spider("net", "groove");
}
