namespace Pao.Goos.Peak;

/// <summary>
/// The gale can't move the wall of ice, but it can move a barrel of fizz. Open the shutter, and bump the barrel once it is there.
/// </summary>
sealed class Hybrid06 : Level
{
    const float Heavy = 8;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        string hasCome = StoneBuilding.StoneIsThere("lane");
        BarrelScript barrel = level.Barrel("barrel", breaks: level.WeakWall("ice"), needs: hasCome);
        barrel.GameObject.IsActive = false;
        StoneScript rolling = level.StoneInGroove("lane", looks: RollingBarrel(level)).Need<StoneScript>();
        rolling.Need<Rigidbody2D>().Mass = Heavy;
        rolling.OnArrival.Add(barrel, b => b.GameObject.IsActive = true);
        rolling.OnArrival.Add(rolling, r => r.GameObject.IsActive = false);

        GameObject gale = level.Thing("gale", "gale");
        GameObject shutter = level.Door("shutter", leadsToBath: false);
        level.PlainButton("button-1", shutter).targets.Add(gale);
        level.OpenFromInside(shutter, "gale", new Vector2(5.2f, 4)); // he who fetched the crystal there
        gale.Add(new EnablingScript { target = Wind(level, gale), isPermanent = false });
        level.Riddle.When("button-1", null, (now, _) => now.Do(hasCome));
    }

    static GameObject RollingBarrel(LevelBuilder level)
    {
        GameObject look = level.Look("barrel", level.Things);
        look.Position = new Vector3(level.Plan.Line("lane")[0], 0);
        return look;
    }

    /// <summary>It fills the whole lane, and only sturdy walks against it.</summary>
    static GameObject Wind(LevelBuilder level, GameObject gale)
    {
        GameObject wind = level.Scene.Add("wind", gale);
        wind.Layer = GooLayers.Touchable;
        wind.Add(new BoxCollider2D { Size = new Vector2(20, 4), Offset = new Vector2(10, 0), IsTrigger = true });
        wind.Add(new AudioSource { Clip = level.Sound("gale"), Loop = true, PlayOnAwake = true });
        wind.Add(new SelectiveRepulsionScript { forceMultiplier = 9 });
        GameObject blowing = level.Stage.Piece("gale-blowing");
        blowing.SetParent(wind);
        blowing.IsActive = true;
        ParticleSystem snow = level.Crumbs(wind, "flake");
        snow.Rate = 26;
        snow.Speed = (14, 22);
        snow.Direction = (-4, 4);
        snow.Area = new Vector2(1, 3.4f);
        snow.PlaysByItself = true;
        (snow.Drag, snow.Lifetime) = (0, (0.8f, 1.2f));
        wind.IsActive = false;
        return wind;
    }
}
