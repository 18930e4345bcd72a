namespace Pao.Goos.Autumn;

/// <summary>Two on the bellows, and the windmill clicks a quarter round again and again. Ride along in its gaps.</summary>
sealed class Autumn09 : Level
{
    const string Turns = "mill turns";
    const float Hub = 1, SailWidth = 0.55f;

    public override void Build(LevelBuilder level)
    {
        GameObject mill = level.Thing("mill", "mill");
        mill.Layer = GooLayers.Wall;
        level.Stage.Piece("mill-face").Add<UprightScript>();
        mill.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
        mill.Add(new CircleCollider2D { Radius = Hub });
        float length = 2 * level.Plan.Reach("mill");
        foreach (float angle in (float[])[45, 135]) mill.Add(new PolygonCollider2D { Points = Sail(length, angle) });
        mill.Add(new RevolverScript { isPendulum = false, turnSpeed = 90 });

        GameObject quarter = level.Scene.Add("quarter"), clock = level.Scene.Add("clock"), wind = level.Scene.Add("wind", mill);
        quarter.Add(new ConverterScript { target = mill, activationTo = nameof(RevolverScript.TurnCCW) });
        clock.Add(new TickScript { targets = [quarter], interval = 2.5f, tick = level.Sound("mill") });
        clock.IsActive = false;
        // Once it has wind, it goes on by itself.
        wind.Add(new EnablingScript { target = clock });
        level.PlainButton("bellows", wind, limit: 2);

        level.Riddle.When("bellows", null, (now, _) => now.IsPressed("bellows", 2) ? now.Do(Turns) : now);
        level.Riddle.Sign(Turns, () => clock.IsActive);
        level.Riddle.AddGate("sails");
        level.Riddle.Open("sails", now => now.IsDone(Turns));
    }

    /// <summary>Two of the four, straight through the hub.</summary>
    static Vector2[] Sail(float length, float angle)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        Vector2 along = length / 2 * new Vector2(cos, sin), across = SailWidth / 2 * new Vector2(-sin, cos);
        return [along + across, -along + across, -along - across, along - across];
    }
}
