namespace Pao.Goos.Beach;

/// <summary>Seaweed holds your feet, and each wave washes you back. Creep from sandcastle to sandcastle.</summary>
sealed class Beach14 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        for (int i = 1; i <= 2; i++) level.Honey($"weed-{i}");
        GameObject wave = level.Stage.Piece("wave");
        wave.Add(new WaveScript
        {
            from = level.Plan.Line("tide")[0].X,
            to = level.Plan.Line("tide")[1].X,
            rush = level.Sound("wave"),
        });
        // On its own object: the wave is not there all the time.
        level.Scene.Add(new TimerScript
        {
            target = wave,
            delayActivationBySeconds = 2.2f,
            delayDeactivationBySeconds = 2.6f,
            delayReactivationBySeconds = 2.2f,
        });
    }
}
