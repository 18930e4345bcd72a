namespace Pao.Goos.Forest;

/// <summary>One hedge lies between bouncy and the bath. Flowers chime all along the way round it.</summary>
sealed class Forest01 : Level
{
    public override void Build(LevelBuilder level) { }
}
