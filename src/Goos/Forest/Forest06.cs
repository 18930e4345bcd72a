namespace Pao.Goos.Forest;

/// <summary>
/// Leaves smother the button. Only bouncy romps them off. A bush slurps its vine in like a noodle, and behind it lies the crystal.
/// </summary>
sealed class Forest06 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject worm = level.Door("worm", staysOpen: true);
        level.Pantry(level.VineDoor("vine").GameObject, level.ButtonWithLeaves("button-1", opens: worm));
    }
}
