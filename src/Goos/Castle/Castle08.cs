namespace Pao.Goos.Castle;

/// <summary>A broom sweeps the hall every few seconds. Let the ball in before it: it sweeps that into its basket.</summary>
sealed class Castle08 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door");
        level.Button("button-1", opens: door);
        level.Sweeper("broom");
        level.Button("button-2", opens: level.Door("gate", staysOpen: true));
        level.Stone("ball", blockedBy: "gate").Add<SweptStone>(s => s.goal = level.Plan.Spot("button-1"));
        level.Riddle.Open("door", now => now.IsDone(StoneBuilding.StoneIsThere("ball")));
    }
}
