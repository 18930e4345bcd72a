namespace Pao.Rooms.Hall;

/// <summary>Weather that nobody needs today is kept in a cupboard.</summary>
static class Cupboard
{
    static readonly Animation open = new Animation("open").Door("left-door", Axis.X, opens: 0, closes: null)
        .Door("right-door", Axis.X, opens: 0.06f, closes: null).Squash("", 0, 0.03f);

    static readonly Animation close = new Animation("close").Door("left-door", Axis.X, opens: null, closes: 0)
        .Door("right-door", Axis.X, opens: null, closes: 0.06f);

    /// <summary>Something in there would like to come out.</summary>
    static readonly Animation rumble = new Animation("rumble")
        .Rotate("", (0, 0), (7, 0), (7.06f, -0.7f), (7.14f, 0.7f), (7.22f, -0.6f), (7.3f, 0.5f), (7.4f, 0), (7.9f, 0), (7.96f, 0.6f),
            (8.04f, -0.5f), (8.14f, 0))
        .Loop();

    public static void Add(SceneBuilder scene, Artwork room)
    {
        GameObject cupboard = room.Piece("weather-cabinet");
        Animator doors = cupboard.AddDoors(rumble, open, close);
        CabinetWeatherController controller = cupboard.Add<CabinetWeatherController>(c =>
        {
            c.doorAnim = doors;
            (c.openDoorSound, c.closeDoorSound) =
                (cupboard.AddSound(scene.Sound("cupboard-open")), cupboard.AddSound(scene.Sound("cupboard-close")));
            AddWeather("star", c, p =>
                (p.Rate, p.Speed, p.Direction, p.Gravity, p.Drag, p.Size, p.Spin) =
                    (18, (2, 9), (0, 80), -0.2f, 0.9f, (0.3f, 0.6f), (-90, 90)));
            AddWeather("flake", c, p =>
                (p.Rate, p.Speed, p.Direction, p.Gravity, p.Drag, p.Size, p.Sway) =
                    (60, (4, 12), (10, 75), 1.5f, 1.1f, (0.2f, 0.46f), 0.5f));
            AddWeather("drop", c, p => (p.Rate, p.Speed, p.Direction, p.Gravity, p.Size) = (70, (4, 11), (30, 78), 8, (0.22f, 0.42f)));
            AddWeather("leaf", c, p =>
                (p.Rate, p.Speed, p.Direction, p.Gravity, p.Drag, p.Size, p.Spin, p.Sway) =
                    (26, (5, 14), (-5, 55), 1.1f, 0.9f, (0.35f, 0.6f), (-200, 200), 0.9f));
        });
        cupboard.OnTap(controller, c => c.OnCabinetTap());

        void AddWeather(string name, CabinetWeatherController cabinet, Action<ParticleSystem> setUp)
        {
            GameObject cloud = scene.Add(name + "s", cupboard);
            cloud.LocalPosition = new Vector3(0, 2.8f, 0);
            cabinet.weatherConditions.Add(cloud.Add<ParticleSystem>(p =>
            {
                (p.Sprite, p.PlaysByItself, p.Lifetime, p.Area, p.SortingOrder) =
                    (room.Piece(name).Need<SpriteRenderer>().Sprite, false, (2.5f, 4.5f), new Vector2(1.6f, 3), 1);
                (p.SizeOverLife, p.AlphaOverLife) = ([0.3f, 1, 1, 1, 1], [1, 1, 1, 0]);
                setUp(p);
            }));
            AudioSource sound = cloud.AddSound(scene.Sound("weather-" + name));
            sound.Loop = true;
            cabinet.weatherSounds.Add(sound);
        }
    }
}
