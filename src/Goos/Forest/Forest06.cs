namespace Pao.Goos.Forest;

/// <summary>Leaves smother the button. Only bouncy romps them off.</summary>
sealed class Forest06 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm", staysOpen: true);
        level.Pantry("worm-2", level.ButtonWithLeaves("button-1", opens: worm));
    }
}
