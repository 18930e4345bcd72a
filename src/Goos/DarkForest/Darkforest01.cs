namespace Pao.Goos.DarkForest;

/// <summary>Night. Bouncy is his own lamp. The eyes in the dark turn out to be sleepy hares.</summary>
sealed class Darkforest01 : Level
{
    public override void Build(LevelBuilder level) { }
}
