namespace Pao.Goos.Castle;

/// <summary>A broom sweeps the hall every few seconds. Hold the gate, and let it sweep the ball into its basket.</summary>
sealed class Castle08 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        GameObject door = level.Door("door"), gate = level.Door("gate");
        level.Button("button-1", opens: door).targets.Add(gate); // whoever held it can follow
        level.Sweeper("broom");
        level.Button("button-2", opens: gate);
        level.Stone("ball", blockedBy: "gate").Add(new SweptStone { goal = level.Plan.Spot("button-1") });
        level.Riddle.Extras.Add("door"); // so that nobody bathes while a friend still holds the gate
        foreach (string way in new[] { "door", "gate" }) level.Riddle.Open(way, now => now.IsDone(StoneBuilding.StoneIsThere("ball")));
    }
}
