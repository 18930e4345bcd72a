namespace Pao.Goos.Forest;

/// <summary>Three splash in the bath. Bouncy sits right beside it; almost any drag brings him home.</summary>
sealed class Forest00 : Level
{
    public override void Build(LevelBuilder level) { }
}
