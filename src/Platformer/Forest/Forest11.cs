namespace Pao.Platformer.Forest;

/// <summary>
/// A giant flower has a cold. Her sneezes blow back everybody but sturdy, who rolls a scarf to her. She falls asleep, and the sun comes up.
/// </summary>
sealed class Forest11 : Level
{
    public override void Build(LevelBuilder level)
    {
        GameObject flower = level.Thing("flower", "flower");
        GameObject wind = level.Scene.Add("wind", flower);
        wind.Layer = GooLayers.Touchable;
        wind.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (level.Plan.Reach("flower"), true));
        wind.Add<SelectiveRepulsionScript>(r => (r.justAffectGoos, r.forceMultiplier) = (true, 75));

        var boss = flower.Add<SneezingFlower>(f =>
        {
            (f.wind, f.dawn) = (wind, level.Stage.Piece("dawn"));
            (f.calm, f.sneezing, f.asleep) = (level.Stage.Piece("calm"), level.Stage.Piece("sneezing"), level.Stage.Piece("asleep"));
            (f.sneeze, f.snore) = (level.Sound("sneeze"), level.Sound("sunrise"));
            f.breath = level.Crumbs(flower, "spore");
        });
        boss.timer = flower.Add<TimerScript>(t =>
        {
            t.target = flower;
            (t.delayActivationBySeconds, t.delayDeactivationBySeconds, t.delayReactivationBySeconds) = (0.5f, 2.4f, 0.1f);
        });

        level.Stone("scarf", looks: level.Stage.Piece("ball")).Get<StoneScript>()!.OnArrival.Add(boss, b => b.TuckIn());
        level.Riddle.AddGate("draught", letsThrough: "SturdyGoo");
        level.Riddle.Open("draught", now => now.IsDone(StoneBuilding.StoneIsThere("scarf")));
    }
}
