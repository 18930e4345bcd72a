namespace Pao.Goos.DarkForest;

/// <summary>The candle burns short. Warm it up again at the campfire on the way.</summary>
sealed class Darkforest10 : Level
{
    public override void Build(LevelBuilder level)
    {
        level.ColdFire("fire 2");
        level.Light(level.Things.Find("fire 2")!, 8);
        level.Campfire("fire 1", candleTime: 7);
        level.DryBush("bush", near: "fire 2");
    }
}
