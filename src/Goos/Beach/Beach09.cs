namespace Pao.Goos.Beach;

/// <summary>Sturdy bumps a barrel of fizz. One, two, three: pop goes the sandcastle wall.</summary>
sealed class Beach09 : Level
{
    public override void Build(LevelBuilder level) => level.Barrel("barrel", breaks: level.WeakWall("castle"));
}
