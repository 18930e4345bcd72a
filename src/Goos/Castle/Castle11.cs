namespace Pao.Goos.Castle;

/// <summary>Ride in the great gear past the steam. A friend stops the pump at your door, and then it is quiet for good.</summary>
sealed class Castle11 : Level
{
    const string Brought = "brought to the door", Aboard = "aboard", Button = "button-1", Relieved = "pump relieved";

    public override void Build(LevelBuilder level)
    {
        GreatGear gear = Gear(level);
        GameObject steam = level.SteamMachine("steam");
        level.PlainButton(Button, gear.GameObject).targets.AddRange([steam, level.ShowGear("gear-1")]);
        // So thin that the steam itself hides it: one feels it only by coming through.
        var doorway = level.Feeler(steam, 0.1f).Add(new PlayAnimationOnEnter { sound = level.Sound("lever") });
        doorway.OnPlay.Add(steam.Need<SteamMachineScript>(), s => s.Activate());

        level.Riddle.When(Button, null, (now, _) => now.IsPressed(Aboard) ? now.Do(Brought) : now);
        level.Riddle.When(Aboard, null, (now, _) => now.IsPressed(Button) ? now.Do(Brought) : now.Undo(Brought));
        foreach (string rider in (string[])[GooKind.Bouncy, GooKind.Sturdy]) // they come through the doorway
            level.Riddle.When(LevelBuilder.Bath, rider, (now, _) => now.Do(Relieved));
        level.Riddle.Sign(Relieved, () => doorway.hasPlayed);
        level.Riddle.Open("steam", now => now.IsPressed(Button) ? now.IsDone(Brought) : now.IsDone(Relieved));
        level.Riddle.Sign(Brought, () => gear.HasBrought);
        level.WhenGoosAreThere(goos => gear.goos = [.. goos]);
    }

    static GreatGear Gear(LevelBuilder level)
    {
        const float thick = 0.4f;
        GameObject gear = level.Thing("great gear", Aboard);
        level.Stage.Piece("gear-face").Add<UprightScript>();
        gear.Layer = GooLayers.Wall;
        gear.Add(new Rigidbody2D { Kind = BodyKind.Kinematic, IsSmooth = true });
        float length = level.Plan.Reach(Aboard);
        for (int i = 0; i < GreatGear.Arms; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(60 + 360f * i / GreatGear.Arms));
            Vector2 tip = length * new Vector2(cos, sin), side = thick * new Vector2(-sin, cos);
            gear.Add(new PolygonCollider2D { Points = [side, -side, tip - side, tip + side] });
        }
        var hum = gear.Add(new AudioSource { Clip = level.Sound("gear-turns"), Loop = true, Volume = 0.35f });
        return gear.Add(new GreatGear { hum = hum, clunk = level.Sound("gear-end"), reach = length });
    }
}
