namespace Pao.Games.Climbing;

/// <summary>
/// All that lies far away. The wood sinks as one climbs, and from the top the whole strip is seen. The higher the tree, the later the day.
/// </summary>
public sealed class Distance : Component
{
    const int Sky = -20, Clouds = -19, Land = -18, Wood = -16;

    const float CloudsApart = 4.5f, HighestCloud = 70, Evening = 31, Night = 50, LandSize = 0.82f;

    static readonly Animation yawn = new Animation("yawn").Sound(0, "bat").Swing("", 10).Squash("", 0.1f, 0.1f);

    static readonly Animation sway = new Animation("sway").Rotate("", (0, -3), (2, 3, Ease.InOutSine), (4, -3, Ease.InOutSine)).Loop();

    /// <summary>The rabbit jumps up to see who climbs there.</summary>
    static readonly Animation greet = new Animation("greet").Sound(0, "mouse")
        .Move("pilot", Axis.Y, (0, 0), (0.2f, 0.35f, Ease.OutQuad), (0.4f, 0), (0.6f, 0.35f), (0.8f, 0)).Swing("", 9);

    static readonly Color dusk = new(138, 128, 190);

    public required GameObject land, wood, sun, stars, top;

    public List<SpriteRenderer> clouds = [];

    public static void Build(SceneBuilder scene, GameObject ground, GameObject top)
    {
        Artwork view = scene.Draw("view.svg", ground);
        var distance = scene.Add(new Distance
        {
            land = view.Piece("land").PutAt(Land),
            wood = view.Piece("wood").PutAt(Wood),
            sun = view.Piece("sun").PutAt(Sky + 1),
            stars = view.Piece("stars").PutAt(Sky),
            top = top,
        });
        view.Piece("land").LocalScale = new Vector3(LandSize);
        view.Prop("moon", null, yawn);
        view.Prop("balloon", sway, greet);
        Place("moon", 5.5f, 47, Sky + 1);
        Place("balloon", -8, 13.5f, Clouds);
        GameObject[] clouds = [.. Enumerable.Range(1, 3).Select(i => view.Piece($"cloud-{i}").PutAt(Clouds))];
        int side = 1;
        for (float y = 6; y < HighestCloud; y += CloudsApart, side = -side)
        {
            GameObject cloud = clouds[Chance.Next(3)].Copy(view.GameObject);
            cloud.LocalPosition = new Vector3(side * Chance.Float(5, 10), y, 0);
            distance.clouds.Add(cloud.Need<SpriteRenderer>());
            cloud.Add<AnimationPlayer>(p => p.Add(new Animation("drift").Move("", Axis.X, (0, 0), (14, side * 1.2f), (28, 0)).Loop()));
        }
        foreach (GameObject cloud in clouds) cloud.IsActive = false;

        void Place(string piece, float x, float y, int order) => view.Piece(piece).PutAt(order).LocalPosition = new Vector3(x, y, 0);
    }

    protected override void LateUpdate()
    {
        Vector3 eye = Camera.Main!.Position;
        float height = eye.Y, risen = MathHelper.SmoothStep(0, 1, (height / top.Position.Y - 0.35f) / 0.65f);
        land.Position = new Vector3(eye.X * 0.9f, height + MathHelper.Lerp(-10, -2, risen), 0);
        wood.Position = new Vector3(eye.X * 0.6f, height * 0.35f + 0.6f, 0);
        stars.Position = new Vector3(eye.X, height, 0);

        float late = Math.Clamp((height - Evening) / (Night - Evening), 0, 1);
        land.Need<SpriteRenderer>().Color = Color.Lerp(Color.White, dusk, late);
        foreach (SpriteRenderer cloud in clouds) cloud.Color = land.Need<SpriteRenderer>().Color;
        stars.Need<SpriteRenderer>().Color = Color.White with { A = (byte)(255 * late) };
        sun.Need<SpriteRenderer>().Color = Color.White with { A = (byte)(255 * (1 - late)) };
    }
}
