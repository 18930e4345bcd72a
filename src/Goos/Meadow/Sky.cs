namespace Pao.Goos.Meadow;

/// <summary>What moves by itself above the meadow: clouds of all sizes, and a kite that the mushroom holds.</summary>
static class Sky
{
    /// <summary>Of the large clouds' pace and of the small ones'.</summary>
    const float Wind = 0.14f, FarWind = 0.012f;

    const float FarCloud = 0.45f, CloudsApart = 9, KiteSize = 2, Edge = 15;

    static readonly Animation nod = new Animation("nod")
        .Rotate("", (0, 0), (0.4f, 7, Ease.InOutSine), (0.9f, -5, Ease.InOutSine), (1.3f, 0, Ease.InOutSine));

    static readonly Animation[] dreams =
    [
        new Animation("breathe").Scale("", Axis.Y, (0, 1), (1.5f, 1.03f, Ease.InOutSine), (3, 1, Ease.InOutSine)),
        new Animation("stir").Rotate("", (0, 0), (0.3f, 1), (0.6f, -1), (0.9f, 0)),
    ];

    public static void Build(SceneBuilder scene, Artwork stage, Func<float, float, Vector2> toGame)
    {
        Sprite cloud = stage.Piece("cloud").Need<SpriteRenderer>().Sprite!;
        GameObject clouds = scene.Add("clouds", stage.GameObject), strip = scene.Add("far clouds", clouds);
        clouds.SiblingIndex = stage.Piece("hill").SiblingIndex; // behind it
        for (int i = 0; i < 5; i++) Cloud(strip, new Vector2((i - 2) * CloudsApart, 3.4f - 0.6f * (i % 2)), FarCloud);
        strip.Add(new ScrollingScript { speed = new Vector2(10 * FarWind), isLooping = true });
        foreach ((float x, float y) in ((float, float)[])[(620, 210), (1490, 150)])
            Cloud(clouds, toGame(x, y), 1).Add(new CloudScript
            {
                Images = [cloud],
                isLooping = true,
                share = Wind,
                startPosition = new Vector3(Edge, toGame(x, y).Y, 0),
            });

        Kite(scene, stage, new Vector3(toGame(470, 300), 0), new Vector3(toGame(455, 770), 0));
        AnimationPlayer[] flowers = [.. Enumerable.Range(1, 5).Select(i => Sleeper(stage.Piece($"flower-{i}"), nod))];
        stage.GameObject.Add(new PlayRandomAnimation { animations = flowers });
        Sleeper(stage.Piece("hill"), dreams).GameObject.Add(new PlayNextAnimation
        {
            animationClips = [.. dreams.Select(dream => dream.Name)],
            openingAnimation = dreams[0].Name,
        });

        GameObject Cloud(GameObject on, Vector2 at, float share)
        {
            GameObject shown = scene.Add("cloud", on);
            (shown.Position, shown.LocalScale) = (new Vector3(at, 0), new Vector3(share, share, 1));
            shown.Add(new SpriteRenderer { Sprite = cloud, Color = Color.White with { A = (byte)(130 + 100 * share) } });
            return shown;
        }
    }

    static AnimationPlayer Sleeper(GameObject piece, params Animation[] moves) =>
        piece.Add(new AnimationPlayer { PlaysByItself = false }).Add(moves);

    /// <summary>Each of its corners flutters by itself.</summary>
    static void Kite(SceneBuilder scene, Artwork stage, Vector3 at, Vector3 holder)
    {
        Sprite paper = stage.Piece("kite").Need<SpriteRenderer>().Sprite!;
        GameObject kite = scene.Add("kite");
        (kite.Position, kite.LocalAngle) = (at, 38);
        GameObject[] points = MeshBuilderScript.AddPoints(scene, kite, KiteSize);
        kite.Add(new MeshBuilderScript { picture = paper.Source });
        kite.Need<MeshRenderer>().Texture = paper.Texture;
        kite.Add(new Flutter { points = points });

        GameObject hand = scene.Add("kite holder"), line = scene.Add("kite line");
        hand.Position = holder;
        line.Add(new LineRendererScript { points = [points[4], hand] });
        LineRenderer thread = line.Need<LineRenderer>();
        (thread.Width, thread.Color) = (0.05f, new Color(255, 247, 230));
        kite.OnTap(kite, k => k.PunchRotation(50, 1.6f));
    }
}

/// <summary>Lets loose points wander a little about their places.</summary>
public sealed class Flutter : Component
{
    const float Much = 0.13f;

    public required GameObject[] points;

    Vector3[] home = [];

    protected override void Start() => home = [.. points.Select(point => point.LocalPosition)];

    protected override void Update()
    {
        for (int i = 0; i < points.Length; i++)
        {
            float time = (float)(Time.Now % 1000), pace = 1.7f + 0.4f * i;
            points[i].LocalPosition = home[i] + Much * new Vector3(MathF.Sin(time * pace + i), MathF.Cos(time * pace * 0.8f + 2 * i), 0);
        }
    }
}
