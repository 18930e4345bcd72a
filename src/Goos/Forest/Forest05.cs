namespace Pao.Goos.Forest;

/// <summary>The worm stretches out again when nobody lies on the button. A second button lies behind it.</summary>
sealed class Forest05 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm");
        level.Button("button-1", opens: worm);
        level.Button("button-2", opens: worm);
    }
}
