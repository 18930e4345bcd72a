namespace Pao.Goos.DarkForest;

/// <summary>The candle burns short. Warm it up again from campfire to campfire.</summary>
sealed class Darkforest10 : Level
{
    public override void Build(LevelBuilder level)
    {
        // The nearest to the bush first: that is where one fetches a new light.
        level.ColdFire("fire 3", after: "fire 2");
        level.ColdFire("fire 2");
        level.Campfire("fire 1", candleTime: 7);
        level.DryBush("bush", near: "fire 3");
    }
}
