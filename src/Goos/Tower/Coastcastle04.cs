namespace Pao.Goos.Tower;

/// <summary>An anchor lies in a nook where nobody can push it. Sticky tows it out to its hollow, and the door opens.</summary>
sealed class Coastcastle04 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door", staysOpen: true);
        level.TowedStone("anchor").Need<StoneScript>().OnArrival.Add(door, d => d.Send(Messages.Activate));
        level.Riddle.Open("door", now => now.IsDone(StoneBuilding.StoneIsThere("anchor")));
    }
}
