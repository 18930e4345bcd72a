namespace Pao.Goos.Temple;

/// <summary>All stone cats watch bouncy, but one in each room keeps looking at a certain curtain. It hides the way.</summary>
sealed class Temple07 : Level
{
    public override void Build(LevelBuilder level)
    {
        for (int i = 1; i <= 6; i++) level.Curtain($"curtain-{i}", hidesWay: i is 3 or 4);
        string[] seen = [GooKind.Bouncy, "curtain-3", GooKind.Bouncy, GooKind.Bouncy, "curtain-4"];
        foreach ((int i, string target) in seen.Index()) level.Watcher($"watcher-{i + 1}", target);
    }
}
