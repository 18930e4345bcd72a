namespace Pao.Goos.Tower;

/// <summary>A curtain of buoys swings back into place. Sturdy leans against it while the others slip by.</summary>
sealed class Coastcastle12 : Level
{
    public override void Build(LevelBuilder level) => level.BuoyCurtain("buoys");
}
