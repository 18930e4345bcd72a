namespace Pao.Goos.Temple;

/// <summary>All stone cats watch bouncy, but one keeps looking at a certain curtain. It hides the way.</summary>
sealed class Temple07 : Level
{
    public override void Build(LevelBuilder level)
    {
        for (int i = 1; i <= 4; i++) level.Curtain($"curtain-{i}", hidesWay: i == 4);
        for (int i = 1; i <= 6; i++) level.Watcher($"watcher-{i}", i == 4 ? "curtain-4" : GooKind.Bouncy);
    }
}
