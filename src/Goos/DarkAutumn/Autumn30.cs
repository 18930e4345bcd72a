namespace Pao.Goos.DarkAutumn;

/// <summary>The cocoa is wide and its bank narrow. Sit beside the popcorn pot, and let it throw you.</summary>
sealed class Autumn30 : Level
{
    const string Seat = "seat", Landing = "landing";

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = 1;
        level.Light(level.Ditch("ditch").GameObject, 14);
        Vector2[] flight = level.Plan.Line("flight");
        var track = level.Scene.Add(new JumptrackScript { point1 = flight[0], point2 = flight[^1], jumpSound = level.Sound("jump") });
        GameObject pot = level.Thing("pot", "pot"), stove = level.Scene.Add("stove", level.Things);
        float radius = level.Plan.Reach("pot");
        BarrelScript popcorn = level.Fizz(pot, radius, bump: radius + 0.4f);
        popcorn.explosionSound = level.Sound("popcorn");
        level.Light(pot, 6);
        level.Light(popcorn.fizzing, 9);
        level.TrackEnd("edge", track, isFirst: true).SetParent(popcorn.blast); // no run-up is long enough here
        // The pot stays, whatever flies out of it.
        (stove.Position, stove.Layer) = (pot.Position, GooLayers.Wall);
        stove.SiblingIndex = 0;
        stove.Add(new CircleCollider2D { Radius = radius });
        level.Look("pot-open", stove).IsActive = true;
        stove.Add(new Refilling { pot = popcorn });

        GameObject inner = level.Door("gate-1", staysOpen: true), outer = level.Door("gate-2", staysOpen: true);
        level.Button("button-1", opens: inner).targets.Add(outer);
        level.Riddle.Open("gate-2", now => now.IsPressed("button-1"));
        Think(level, radius);
    }

    static void Think(LevelBuilder level, float radius)
    {
        string side = level.Plan.AddSpot("pot side", level.Plan.Spot("pot") - new Vector2(radius + 1.3f, 0));
        level.Riddle.AddSpot(Landing);
        level.Riddle.When(side, GooKind.Sturdy, (now, _) => Fly(now));
        level.Riddle.When(Seat, GooKind.Bouncy, (now, _) => now.Has(side, GooKind.Sturdy) ? Fly(now) : now);
    }

    static Situation Fly(Situation now) => now.Has(Seat, GooKind.Bouncy) ? now.Move(GooKind.IndexOf(GooKind.Bouncy), Landing) : now;
}
