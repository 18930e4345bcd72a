namespace Pao.Goos.Castle;

/// <summary>A broom sweeps the hall every few seconds. Put the ball before it; it sweeps that onto the button.</summary>
sealed class Castle08 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject door = level.Door("door");
        level.Button("button-1", opens: door);
        level.Sweeper("broom");
        level.Stone("ball").Add<SweptStone>(s => s.goal = level.Plan.Spot("button-1"));
        level.Riddle.Open("door", now => now.IsDone(StoneBuilding.StoneIsThere("ball")));
    }
}
