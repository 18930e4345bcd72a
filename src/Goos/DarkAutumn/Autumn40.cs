using static Pao.Goos.LanternTrailBuilding;

namespace Pao.Goos.DarkAutumn;

/// <summary>Four lanterns lead to one great campfire. Light them all; chestnuts go up like fireworks.</summary>
sealed class Autumn40 : Level
{
    const string OfSticky = "trail-1", OfSturdy = "trail-2", OfBouncy = "trail-3", OfGooey = "trail-4";

    static readonly string[] trails = [OfSticky, OfSturdy, OfBouncy, OfGooey];

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        GameObject gate = level.Door("gate", staysOpen: true), fire = GreatFire.Build(level, "great fire");
        fire.Need<GreatFire>().friends =
            level.Onlookers(("rassel", "seat-1"), ("tirra", "seat-2"), ("silke", "seat-3"), ("dovre", "seat-4"));
        var all = level.Scene.Add(new TriggerGateScript { targets = [fire, gate], activationThreshold = trails.Length });
        all.GameObject.Add(new ConverterScript { target = fire, activationTo = nameof(GreatFire.Grow) });
        Dictionary<string, FlameScript2> starts = trails.ToDictionary(t => t, t => level.LanternTrail(t, all.GameObject, t == OfSticky));

        level.Hearth("hearth");
        level.EmberCart("cart").Need<StoneScript>().OnArrival.Add(starts[OfSturdy], lantern => lantern.Activate());
        level.Embers("embers");
        level.PlainButton("button-1", starts[OfBouncy].GameObject);
        level.PlainButton("button-2", starts[OfGooey].GameObject);
        level.CampBush("bush");
        level.Riddle.Extras.Add("bush");
        // Sticky's flame is good for more than lanterns.
        foreach (string side in level.Plan.AddSides("bush"))
            level.Riddle.When(side, GooKind.Sticky,
                (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(CampBushBuilding.Burnt("bush")) : now);
        Think(level.Riddle);
    }

    static void Think(Riddle riddle)
    {
        riddle.When(LanternOf(OfSticky, 1), GooKind.Sticky,
            (now, _) => now.IsDone(CampfireBuilding.Candle) ? now.Do(IsLit(OfSticky)) : now);
        riddle.When("cart push", null, (now, _) => now.Do(IsLit(OfSturdy)));
        riddle.When("button-1", null, (now, _) => now.Do(IsLit(OfBouncy)));
        riddle.When("button-2", null, (now, _) => now.Do(IsLit(OfGooey)));
        riddle.Open("gate", now => Array.TrueForAll(trails, trail => now.IsDone(IsLit(trail))));
    }

    static string IsLit(string trail) => LanternBuilding.Burns(LanternOf(trail, 1));
}
