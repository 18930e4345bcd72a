namespace Pao.Goos.Forest;

/// <summary>A hole far too small? Gooey squeezes through, eyes shut. There is a wide way round, too.</summary>
sealed class Forest02 : Level
{
    public override void Build(LevelBuilder level) { }
}
