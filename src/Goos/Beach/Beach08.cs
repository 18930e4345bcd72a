namespace Pao.Goos.Beach;

/// <summary>Two pairs of mussels, one behind the other. Whom do you send ahead, so that the last one fits?</summary>
sealed class Beach08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Swappers("mussel-a", "mussel-b");
        level.Swappers("mussel-c", "mussel-d");
    }
}
