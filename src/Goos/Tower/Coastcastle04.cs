namespace Pao.Goos.Tower;

/// <summary>An anchor lies in a nook where nobody can push it. Sticky tows it out and onto the button.</summary>
sealed class Coastcastle04 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Button("button", opens: level.Door("door"));
        level.TowedStone("anchor");
        level.Riddle.Open("door", now => now.IsDone(StoneBuilding.StoneIsThere("anchor")));
    }
}
