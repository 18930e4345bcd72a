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
        pot.Add<TouchArea>(area => area.Area = new RectF(-1.8f, 0, 3.6f, 2.4f));
        room.Piece("squirrel").Add<TouchArea>();
        var jumper = pot.AddOnTap<MudJumper>(j => j.Jump(), j =>
        {
            (j.particleLauncher, j.decalPool) = (launcher, splats);
            (j.dirtOnSquirrel_1, j.dirtOnSquirrel_2, j.dirtOnSquirrel_3) =
                ([room.Piece("dirt-1")], [room.Piece("dirt-2")], [room.Piece("dirt-3")]);
        });
        room.GameObject.Add<GameObjectEvents>().onDisable.Add(jumper, j => j.OnSequenceLeaveView());

        GameObject shower = room.Piece("shower");
        shower.Add<AudioSource>(s => (s.Clip, s.PlayOnAwake) = (room.Sound("shower"), false));
        shower.Add<Animator>(a =>
        {
            a.State("Rests").To("Turns").When("Pull");
            a.State("Turns", pull).To("Rests");
        });
        room.Piece("handle").Add<TouchArea>(area => area.Area = new RectF(-0.75f, -0.75f, 1.5f, 1.5f));
        shower.AddOnTap<WaterHandle>(h => h.PullWaterHandle(), h =>
            (h.decalPool, h.mudJumper, h.waterParticles) = (splats, jumper, AddWater(scene, room)));
    }

    /// <summary>It is woven of lines, so that a drop sticks to the next one that it passes.</summary>
    static ParticleDecalPool HangTowel(SceneBuilder scene, Artwork room, out ParticleLauncher launcher)
    {
        GameObject towel = room.Piece("splats");
        GameObject threads = scene.Add("threads", towel);
        threads.Layer = TowelLayer;
        threads.Add<EdgeCollider2D>(weft =>
            weft.Points = [.. Enumerable.Range(0, 24).Select(i => new Vector2((i + 1) / 2 % 2 == 0 ? -2.6f : 2.6f, 2 - i / 2 * 0.3f))]);
        Sprite splat = room.Piece("splat").Need<SpriteRenderer>().Sprite!;

        GameObject mud = scene.Add("mud", towel);
        mud.LocalScale = new Vector3(0.72f);
        mud.Add<ParticleSystem>(p =>
        {
            p.Sprite = splat;
            p.PlaysByItself = false;
            p.Space = Space.Local;
            p.MaxCount = ParticleDecalPool.maxDecals;
        });
        GameObject twinkle = scene.Add("twinkle", towel);
        twinkle.Add<ParticleSystem>(p =>
        {
            p.Sprite = room.Piece("sparkle").Need<SpriteRenderer>().Sprite;
            p.PlaysByItself = false;
            p.Rate = 9;
            p.Area = new Vector2(4.6f, 3);
            p.Lifetime = (0.5f, 1);
            p.Speed = 0.1f;
            p.Size = (0.25f, 0.6f);
            p.SizeOverLife = [0, 1, 0];
            p.Spin = (-60, 60);
        });
        var pool = mud.Add<ParticleDecalPool>(d => d.twinkleParticles = twinkle.Need<ParticleSystem>());

        launcher = scene.Add("launcher", mud).Add<ParticleLauncher>(l =>
            (l.splatDecalPool, l.splatColorLight, l.splatColorDark) = (pool, new Color(160, 104, 72), new Color(139, 86, 64)));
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
        return water.Add<ParticleSystem>(p =>
        {
            p.Sprite = room.Piece("drop").Need<SpriteRenderer>().Sprite;
            p.PlaysByItself = false;
            p.Rate = 60;
            p.Area = new Vector2(1, 0.1f);
            p.Lifetime = (0.45f, 0.6f);
            p.Speed = (3, 4);
            p.Direction = (255, 285);
            p.Gravity = 9;
            p.Size = (0.25f, 0.5f);
        });
    }
}
