namespace Pao.Games.MatchThree;

/// <summary>A clock for who can't read: the market closes when the sun is down. Towards the end the lanterns are lit.</summary>
public sealed class Sunset : Component
{
    const float WayDown = 2.4f, Softly = 0.7f;

    /// <summary>The part of the day after which the lanterns begin to glow, and after which they are bright.</summary>
    const float Dim = 0.65f, Bright = 0.85f;

    static readonly Color[] light = [Color.White, new(255, 236, 214), new(236, 186, 196), new(150, 128, 186)];

    public required Match3GameMode mode;
    public required GameObject sun;
    public required SpriteRenderer dusk, square, cloud, lanterns;

    float whole, high, passed, speed;

    public void Begin() => whole = mode.value;

    /// <summary>Nothing of the day is lost while nobody can see it yet.</summary>
    public static void Build(SceneBuilder scene, Artwork stall, GameKit kit, Match3GameMode mode)
    {
        foreach (string piece in (string[])["dusk", "sun", "slate", "lanterns"]) stall.Piece(piece).IsActive = true;
        (mode.valueText, mode.runningOutSound, mode.gameEndSound) =
            (scene.Number(stall.Piece("slate"), Vector3.Zero, 62), scene.Sound("bell"), scene.Sound("owl"));
        mode.valueText.Color = new(0xFF, 0xF7, 0xE6);
        mode.Enabled = false;
        kit.OnSeen.Add(mode, m => m.Enabled = true);

        Sunset sunset = scene.Add(new Sunset
        {
            mode = mode,
            sun = stall.Piece("sun"),
            dusk = Look("dusk"),
            square = Look("square"),
            cloud = Look("cloud"),
            lanterns = Look("lanterns"),
        });
        mode.OnBegin.Add(sunset, s => s.Begin());
        sunset.sun.OnTap(sunset.sun, s => s.PunchScale(0.12f, 0.8f));

        SpriteRenderer Look(string piece) => stall.Piece(piece).Need<SpriteRenderer>();
    }

    protected override void Awake() => high = sun.LocalPosition.Y;

    protected override void Update()
    {
        passed = Damping.Towards(whole == 0 ? 0 : 1 - mode.value / whole, passed, ref speed, Softly, Time.Delta);
        sun.LocalPosition = sun.LocalPosition with { Y = high - WayDown * passed };
        square.Color = cloud.Color = light.At(passed);
        Fade(dusk, passed);
        Fade(lanterns, (passed - Dim) / (Bright - Dim));
    }

    static void Fade(SpriteRenderer picture, float share) =>
        picture.Color = picture.Color with { A = (byte)(255 * Math.Clamp(share, 0, 1)) };
}
