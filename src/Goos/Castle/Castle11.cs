namespace Pao.Goos.Castle;

/// <summary>Ride in the great gear's teeth, past the steam. A friend stops the pump when you reach your door.</summary>
sealed class Castle11 : Level
{
    const string Brought = "brought to the door", Aboard = "aboard";

    static readonly string[] buttons = ["button-1", "button-2"];

    public override void Build(LevelBuilder level)
    {
        GreatGear gear = Gear(level);
        GameObject steam = level.SteamMachine("steam");
        foreach (string button in buttons)
        {
            level.PlainButton(button, gear.GameObject).targets.AddRange([steam, level.ShowGear(button.Replace("button", "gear"))]);
            // Who stopped it too early lets it go, and tries again.
            level.Riddle.AddSpot(level.Plan.AddSpot(button + " beside", level.Plan.Spot(button) + new Vector2(0, 2.8f)));
            level.Riddle.When(button, null, (now, _) => now.IsPressed(Aboard) ? now.Do(Brought) : now);
        }
        level.Riddle.When(Aboard, null, (now, _) => now.Undo(Brought));
        level.Riddle.Open("entrance", now => !Rests(now));
        level.Riddle.Open("steam", now => Rests(now) && now.IsDone(Brought));
        level.WhenGoosAreThere(goos => level.Riddle.Sign(Brought, () => goos.Any(goo =>
            Vector3.Distance(goo.Position, gear.Position) < level.Plan.Reach(Aboard) && gear.HasBrought(goo.Position))));
    }

    static bool Rests(Situation now) => buttons.Any(button => now.IsPressed(button));

    static GreatGear Gear(LevelBuilder level)
    {
        const float thick = 0.4f;
        GameObject gear = level.Thing("great gear", Aboard);
        gear.Layer = GooLayers.Wall;
        gear.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
        float length = level.Plan.Reach(Aboard);
        for (int i = 0; i < GreatGear.Arms; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(60 + 360f * i / GreatGear.Arms));
            Vector2 tip = length * new Vector2(cos, sin), side = thick * new Vector2(-sin, cos);
            gear.Add<PolygonCollider2D>(c => c.Points = [side, -side, tip - side, tip + side]);
        }
        var hum = gear.Add<AudioSource>(a => (a.Clip, a.Loop, a.Volume) = (level.Sound("gear-turns"), true, 0.35f));
        return gear.Add<GreatGear>(g => (g.hum, g.clunk) = (hum, level.Sound("gear-end")));
    }
}
