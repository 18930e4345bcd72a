namespace Pao.Rooms.Sandbox;

/// <summary>A mud bath in front of a clean towel, which is the joke.</summary>
static class Bath
{
    /// <summary>Only drops of mud meet the towel.</summary>
    const int TowelLayer = 20;

    static readonly Animation wait = new Animation("wait")
        .Scale("squirrel", Axis.Y, (0, 1), (0.9f, 1.03f), (1.8f, 1))
        .Rotate("board", (0, 0), (0.9f, -0.8f), (1.8f, 0))
        .Loop();

    /// <summary>Up, in, and back with a leap.</summary>
    static readonly Animation jump = new Animation("Jump")
        .Sound(0.12f, "squirrel-wee").Sound(1.75f, "squirrel-laughs")
        .Rotate("board", (0, 0), (0.14f, 7), (0.26f, -7), (0.4f, 4), (0.55f, 0))
        .Scale("squirrel", Axis.Y, (0, 1), (0.12f, 0.8f), (0.25f, 1.12f), (0.5f, 1), (1.5f, 1), (1.6f, 1.1f), (2.15f, 1), (2.22f, 0.85f),
            (2.4f, 1))
        .Move("squirrel", Axis.X, (0, 0), (0.14f, 0), (0.85f, -1.66f), (1.5f, -1.66f), (2.15f, 0))
        .Move("squirrel", Axis.Y, (0, 0), (0.14f, -0.1f), (0.5f, 1.5f, Ease.OutQuad), (0.95f, -1.2f, Ease.InQuad), (1.3f, -1.2f),
            (1.31f, -2.95f), (1.5f, -2.95f), (1.85f, 1, Ease.OutQuad), (2.15f, 0, Ease.InQuad))
        .Rotate("squirrel", (0, 0), (0.3f, 0), (0.85f, 180), (0.95f, 180), (1.3f, 180), (1.31f, 0), (1.7f, -8), (2.15f, 0))
        .Show("splash", (0, false), (0.82f, true), (1.35f, false))
        .Scale("splash", Axis.Y, (0.82f, 0.1f), (1, 1.35f, Ease.OutBack), (1.35f, 0.1f, Ease.InQuad))
        .Scale("splash", Axis.X, (0.82f, 0.6f), (1.1f, 1.1f), (1.35f, 1.25f))
        .Rotate("pot-front", (0.82f, 0), (0.95f, 2), (1.1f, -2), (1.3f, 1), (1.45f, 0))
        .At(0.9f, nameof(MudJumper.FireSplat));

    static readonly Animation pull = new Animation("Pull").Rotate("handle", (0, 0), (0.7f, -240, Ease.OutBack), (1.8f, -240), (2.3f, 0));

    public static void Fill(SceneBuilder scene, Artwork room)
    {
        ParticleDecalPool splats = HangTowel(scene, room, out ParticleLauncher launcher);
        GameObject pot = room.Piece("mudpot");
        pot.Add<Noises>();
        pot.Add<Animator>(a =>
        {
            a.State("Waits", wait).To("Jumps").When("Jump").Fade(0.05f);
            a.State("Jumps", jump).To("Waits").Fade(0.1f);
        });
        room.Piece("squirrel-eyes").Add<Blinking>();
        var jumper = pot.AddOnTap(new MudJumper
        {
            particleLauncher = launcher,
            decalPool = splats,
            dirtOnSquirrel_1 = [room.Piece("dirt-1")],
            dirtOnSquirrel_2 = [room.Piece("dirt-2")],
            dirtOnSquirrel_3 = [room.Piece("dirt-3")],
        }, j => j.Jump());
        room.GameObject.Add<GameObjectEvents>().onDisable.Add(jumper, j => j.OnSequenceLeaveView());

        GameObject shower = room.Piece("shower");
        shower.Add(new AudioSource { Clip = room.Sound("shower"), PlayOnAwake = false });
        shower.Add<Animator>(a =>
        {
            a.State("Rests").To("Turns").When("Pull");
            a.State("Turns", pull).To("Rests");
        });
        room.Piece("handle").Add<TouchArea>();
        shower.AddOnTap(new WaterHandle
        {
            decalPool = splats,
            mudJumper = jumper,
            waterParticles = AddWater(scene, room),
        }, h => h.PullWaterHandle());
    }

    /// <summary>It is woven of lines, so that a drop sticks to the next one that it passes.</summary>
    static ParticleDecalPool HangTowel(SceneBuilder scene, Artwork room, out ParticleLauncher launcher)
    {
        GameObject towel = room.Piece("splats");
        GameObject threads = scene.Add("threads", towel);
        threads.Layer = TowelLayer;
        threads.Add(new EdgeCollider2D
        {
            Points = [.. Enumerable.Range(0, 24).Select(i => new Vector2((i + 1) / 2 % 2 == 0 ? -2.6f : 2.6f, 2 - i / 2 * 0.3f))],
        });
        Sprite splat = room.Piece("splat").Need<SpriteRenderer>().Sprite!;

        GameObject mud = scene.Add("mud", towel);
        mud.LocalScale = new Vector3(0.72f);
        mud.Add(new ParticleSystem
        {
            Sprite = splat,
            PlaysByItself = false,
            Space = Space.Local,
            MaxCount = ParticleDecalPool.maxDecals,
        });
        GameObject twinkle = scene.Add("twinkle", towel);
        twinkle.Add(new ParticleSystem
        {
            Sprite = room.Piece("sparkle").Need<SpriteRenderer>().Sprite,
            PlaysByItself = false,
            Rate = 9,
            Area = new Vector2(4.6f, 3),
            Lifetime = (0.5f, 1),
            Speed = 0.1f,
            Size = (0.25f, 0.6f),
            SizeOverLife = [0, 1, 0],
            Spin = (-60, 60),
        });
        // By day they would be lost on the white towel.
        twinkle.Add(new DimAtNight { day = new Color(246, 195, 98), night = Color.White });
        var pool = mud.Add(new ParticleDecalPool { twinkleParticles = twinkle.Need<ParticleSystem>() });

        launcher = scene.Add("launcher", mud).Add(new ParticleLauncher
        {
            splatDecalPool = pool,
            splatColorLight = new Color(160, 104, 72),
            splatColorDark = new Color(139, 86, 64),
        });
        launcher.Need<ParticleSystem>().Sprite = splat;
        ParticleSystem drops = launcher.Need<ParticleSystem>();
        (drops.PlaysByItself, drops.CollidesWith, drops.Lifetime) = (false, 1u << TowelLayer, 1);
        drops.Size = 0.5f;
        drops.Speed = (1, 2);
        drops.Gravity = 8;
        drops.Direction = (60, 120);
        AudioSource splash = launcher.Need<AudioSource>();
        (splash.Clip, splash.PlayOnAwake) = (room.Sound("mud-splash"), false);
        return pool;
    }

    static ParticleSystem AddWater(SceneBuilder scene, Artwork room)
    {
        GameObject water = scene.Add("water", room.Piece("shower"));
        water.Position = room.Place(456, 350);
        return water.Add(new ParticleSystem
        {
            Sprite = room.Piece("drop").Need<SpriteRenderer>().Sprite,
            PlaysByItself = false,
            Rate = 60,
            Area = new Vector2(1, 0.1f),
            Lifetime = (0.45f, 0.6f),
            Speed = (3, 4),
            Direction = (255, 285),
            Gravity = 9,
            Size = (0.25f, 0.5f),
        });
    }
}
