namespace Pao.Goos.Beach;

/// <summary>Barrels pop one another like dominoes, but one stands apart. Close the row, then bump the first.</summary>
sealed class Beach10 : Level
{
    public override void Build(LevelBuilder level) => level.BarrelRow("barrel-a", "groove", "barrel-c", breaks: level.WeakWall("castle"));
}
