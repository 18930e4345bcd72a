namespace Pao.Goos.Forest;

/// <summary>Sturdy snaps the branch that bars the groove, and rolls a stone into the ditch: a bridge for everybody.</summary>
sealed class Forest08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Ditch("ditch", stone: "stone");
        level.Stone("stone", blockedBy: "branch");
        level.TwiggyBranch("branch");
    }
}
