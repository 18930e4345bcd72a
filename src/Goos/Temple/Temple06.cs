namespace Pao.Goos.Temple;

/// <summary>The beam goes round like the hand of a clock: walk behind it, never before it. Both suns open the gate.</summary>
sealed class Temple06 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Lazor("hand", speed: 2.4f, isCircular: true);
        string[] suns = ["sun-1", "sun-2"];
        GameObject gate = level.Door("gate", staysOpen: true, limit: suns.Length);
        foreach (string sun in suns) level.PlainButton(sun, gate);
        level.Riddle.Open(gate.Name, now => suns.All(sun => now.IsPressed(sun)));
    }
}
