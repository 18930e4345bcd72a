namespace Pao.Racing;

/// <summary>The weathers, lights and fluff of each track. All of it hangs on the camera.</summary>
static class Air
{
    const string Drawing = "Track/air.svg";

    /// <summary>Night lilac, blush, dusk, and afternoon.</summary>
    static readonly Color[] daylights = [new(0xAE, 0x94, 0xC2), new(0xFA, 0xD0, 0xC0), new(0xDC, 0xCB, 0xE0), new(0xFF, 0xE0, 0x8F)];

    public static Color[] Confetti { get; } =
        [new(0xF5, 0x8E, 0x6C), new(0xFF, 0xE0, 0x8F), new(0xA9, 0xD6, 0xC4), new(0xAE, 0x94, 0xC2), Color.White];

    public static void Add(SceneBuilder scene, GameObject screen, Land land, Clip nightMusic)
    {
        GameObject air = FarLayer.AddFollower(screen, "air");
        GameObject weather = scene.Add("weather", air);
        weather.IsActive = false;
        Make("weather", land.Weather.Picture, weather, land.Weather.SetUp);
        var sky = screen.Add(new WeatherSystemController
        {
            myWeathers = [weather],
            myDaylightColors = land.IsNight ? daylights[..1] : daylights,
            nighttimeMusic = nightMusic,
        });
        if (land.IsNight) (sky.lightChance, sky.unlockRequirement) = (100, 0);

        ParticleSystem motes = Make("motes", "mote", air, p => Float(p, rate: 3, size: (0.05f, 0.14f)));
        ParticleSystem own = Make("fluff", land.Fluff, air, p => Float(p, rate: 2.2f, size: (0.2f, 0.4f)));
        ParticleSystem scraps = Make("confetti", "scrap", air, p =>
        {
            p.Fall(rate: 9, speed: 1.2f, gravity: 0.4f, sway: 1, size: (0.12f, 0.25f));
            p.Colors = Confetti;
        });
        own.PlaysByItself = scraps.PlaysByItself = false;
        own.StartsFull = scraps.StartsFull = false;
        air.Add(new MiniworldAtmosphereParticleController
        {
            atmosphereParticleContainers = [motes, own, scraps],
            atmospehereParticleTriggerDistance = [land.Goal / 3, land.Goal * 2 / 3, land.Goal],
        });

        ParticleSystem Make(string name, string piece, GameObject parent, Action<ParticleSystem> setUp) => scene.Add(name, parent)
            .Add(new ParticleSystem { Sprite = scene.Sprite(Drawing, piece), SortingOrder = PaintOrders.Things - 1 }, setUp);
    }

    /// <summary>From above the view, or from below it when it rises.</summary>
    internal static void Fall(this ParticleSystem p, float rate, float speed, float gravity, float sway, Spread size)
    {
        bool rises = gravity < 0;
        p.GameObject.LocalPosition = new Vector3(5, rises ? -4 : 6, 0);
        p.Area = new Vector2(30, 0.5f);
        p.Rate = rate;
        p.Speed = speed;
        p.Gravity = gravity;
        p.Sway = sway;
        p.Size = size;
        p.Direction = rises ? 90 : -90;
        p.Angle = (0, 360);
        p.Spin = (-60, 60);
        p.Lifetime = 7;
        p.StartsFull = true;
    }

    static void Float(ParticleSystem p, float rate, Spread size)
    {
        p.Area = new Vector2(28, 9);
        p.Rate = rate;
        p.Speed = (0.1f, 0.5f);
        p.Direction = (0, 360);
        p.Sway = 0.4f;
        p.Size = size;
        (p.Lifetime, p.AlphaOverLife, p.StartsFull) = ((4, 7), [0, 0.9f, 0.9f, 0], true);
    }
}
