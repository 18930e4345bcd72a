namespace Pao.Goos.DarkForest;

/// <summary>Three little flames go out, yawn, and wake after a while. Put them out when everybody is ready.</summary>
sealed class Darkforest07 : Level
{
    public override void Build(LevelBuilder level)
    {
        for (int i = 1; i <= 3; i++) level.Flame($"flame {i}", smoulderTime: 20);
        level.Riddle.Extras.Add("flame 1"); // the crystal's
    }
}
