namespace Pao.Goos.Temple;

/// <summary>Dots on each curtain say how many must sit on its plate: three, then two, then one.</summary>
sealed class Temple08 : Level
{
    public override void Build(LevelBuilder level)
    {
        for (int dots = 3; dots > 0; dots--) level.Button($"plate-{dots}", level.Door($"curtain-{dots}", staysOpen: true), dots);
    }
}
