namespace Pao.Games.PresentRunner;

/// <summary>It is afternoon when the run begins, and night at its end: the lower the sun, the nearer the goal.</summary>
public sealed class Evening : Component
{
    const float NightFalls = 0.55f, SunStands = 2.6f, SunSinks = 7, MoonRises = 0.6f, MoonStands = 3.2f, FarAway = 30;

    static readonly Color[] sky =
        [new(166, 211, 220), new(250, 208, 192), new(238, 157, 152), new(117, 96, 154), new(44, 72, 112), new(44, 72, 112)];

    static readonly Color[] horizon =
        [new(255, 241, 194), new(255, 224, 143), new(246, 184, 75), new(174, 148, 194), new(106, 111, 171), new(106, 111, 171)];

    public required PlatformManager track;
    public required Artwork[] world;
    public required GameObject light, sun, moon;
    public required ParticleSystem stars;

    bool isNight;

    public static void Fall(SceneBuilder scene, Artwork hills, GameObject camera, PlatformManager track, Artwork[] world)
    {
        camera.Add(new Evening
        {
            track = track,
            world = world,
            light = Hang("light", -30),
            sun = Hang("sun", -29),
            moon = Hang("moon", -29),
            stars = AddStars(),
        });

        GameObject Hang(string piece, int order)
        {
            GameObject thing = hills.Piece(piece).BringOut(order);
            thing.SetParent(camera);
            if (piece == "light") thing.LocalScale = new Vector3(2.1f, 1, 1);
            return thing;
        }

        ParticleSystem AddStars()
        {
            GameObject dark = scene.Add("stars", camera);
            dark.LocalPosition = new Vector3(0, 2.4f, FarAway);
            return dark.Add(new ParticleSystem
            {
                Sprite = hills.Piece("star").Need<SpriteRenderer>().Sprite,
                Space = Space.Local,
                Area = new Vector2(18, 5.4f),
                Rate = 7,
                Lifetime = (4, 7),
                Speed = 0,
                Size = (0.1f, 0.34f),
                AlphaOverLife = [0, 1, 0.5f, 1, 0],
                SortingOrder = -29,
                PlaysByItself = false,
            });
        }
    }

    protected override void Update()
    {
        float share = track.LengthCounter.TravelLength / track.EndLength;
        Need<Camera>().Background = sky.At(share);
        light.Need<SpriteRenderer>().Color = horizon.At(share);
        sun.LocalPosition = new Vector3(4.8f, SunStands - SunSinks * share, FarAway);
        moon.LocalPosition =
            new Vector3(-4.6f, MathHelper.Lerp(-4, MoonStands, MathHelper.SmoothStep(0, 1, (share - MoonRises) / 0.3f)), FarAway);
        // It stands on the horizon, however high the camera looks.
        light.Position = new Vector3(Position.X, 1.9f, FarAway);
        if (isNight || share < NightFalls) return;
        isNight = true;
        stars.Play();
        foreach (Artwork drawing in world) drawing.Repaint("night");
    }
}
