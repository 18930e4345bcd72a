namespace Pao.Goos.Autumn;

/// <summary>A windmill clicks a quarter round every three seconds. Walk in time with its gaps.</summary>
sealed class Autumn09 : Level
{
    const float Hub = 1, SailWidth = 0.55f;

    public override void Build(LevelBuilder level)
    {
        GameObject mill = level.Thing("mill", "mill");
        mill.Layer = GooLayers.Wall;
        mill.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
        mill.Add<CircleCollider2D>(c => c.Radius = Hub);
        float length = 2 * level.Plan.Reach("mill");
        foreach (float angle in (float[])[45, 135]) mill.Add<PolygonCollider2D>(c => c.Points = Sail(length, angle));
        mill.Add<RevolverScript>(r => (r.isPendulum, r.turnSpeed) = (false, 90));

        GameObject clockwise = level.Scene.Add("clockwise");
        clockwise.Add<ConverterScript>(c => (c.target, c.activationTo) = (mill, nameof(RevolverScript.TurnCW)));
        level.Scene.Add<TickScript>(t => (t.targets, t.tick) = ([clockwise], level.Sound("mill")));
    }

    /// <summary>Two of the four, straight through the hub.</summary>
    static Vector2[] Sail(float length, float angle)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(angle));
        Vector2 along = length / 2 * new Vector2(cos, sin), across = SailWidth / 2 * new Vector2(-sin, cos);
        return [along + across, -along + across, -along - across, along - across];
    }
}
