namespace Pao.Goos.Forest;

/// <summary>Sturdy bumps a grumpy rock: crack. She bumps it again: crumbs.</summary>
sealed class Forest04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Rock("rock");
        level.Rock("rock-2");
        level.Riddle.Extras.Add("rock-2"); // the crystal's
    }
}
