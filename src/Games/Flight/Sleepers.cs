namespace Pao.Games.Flight;

/// <summary>Who may sleep on the way, and the lights that hang between them.</summary>
static class Sleepers
{
    const float Ground = -3.95f, Size = 0.85f;

    static readonly (string Who, float Height, float Lift, float Duck, RectF Body)[] all =
    [
        ("bear", Ground, 0, 0.35f, new(-0.75f, 0, 1.5f, 2)),
        ("snowman", Ground, 0, 0.35f, new(-0.65f, 0, 1.3f, 2)),
        ("sheep", Ground, 0, 0.35f, new(-0.6f, 0, 1.2f, 2.1f)),
        ("snorer", 3.3f, 1.2f, 0, new(-1.2f, -0.6f, 2.4f, 1)),
        ("bed", 3, 1.2f, 0, new(-1.2f, -0.6f, 2.4f, 1.1f)),
    ];

    public static List<GameObject> Build(SceneBuilder scene, GameObject land)
    {
        Artwork sheet = scene.Draw("sleepers.svg", land);
        Sprite zed = scene.Sprite("post.svg", "zed");
        return [.. all.Select(row =>
        {
            GameObject sleeper = scene.Add(row.Who, land), shape = scene.Add("shape", sleeper), figure = sheet.Piece(row.Who);
            sheet.Prop(row.Who, FlightActs.Breathe, FlightActs.Mumble(row.Who));
            var animator = figure.Need<Animator>();
            animator.State(FlightActs.Woken, FlightActs.WakeUp(row.Who)).To(Prop.Rest);
            sleeper.LocalPosition = new Vector3(0, row.Height, 0);
            figure.SetParent(shape);
            (figure.LocalPosition, figure.LocalScale) = (Vector3.Zero, new Vector3(Size));
            sleeper.Add(new BoxCollider2D { Size = new Vector2(row.Body.Width, row.Body.Height), Offset = row.Body.Center });
            sleeper.Add(new Sleeper
            {
                lift = row.Lift,
                duck = row.Duck,
                shape = shape,
                figure = animator,
            });
            AddSnore(scene, shape, zed, row.Lift == 0 ? 2.4f : 0.6f);
            sleeper.IsActive = false;
            return sleeper;
        })];
    }

    public static List<GameObject> BuildLights(SceneBuilder scene, GameObject land, ParticleSystem sparks)
    {
        sparks.GameObject.IsActive = false;
        return [.. ((string[])["star", "heart", "crystal"]).Select(what =>
        {
            // Only its picture sways: a collider that stretches is made anew each time.
            GameObject light = scene.Add(what, land), picture = scene.Add("picture", light);
            picture.Add(new SpriteRenderer { Sprite = scene.Sprite("sleepers.svg", what) });
            picture.Add(new Sway { Degrees = 9, Stretch = 0.06f, Seconds = 2 });
            light.Add(new CircleCollider2D { Radius = 0.85f, IsTrigger = true });
            light.Add(new FlappingCollectibleChecker { effectPrefab = sparks.GameObject });
            light.IsActive = false;
            return light;
        })];
    }

    static void AddSnore(SceneBuilder scene, GameObject shape, Sprite zed, float height)
    {
        GameObject mouth = scene.Add("snore", shape);
        mouth.LocalPosition = new Vector3(0.7f, height, 0);
        mouth.Add(new ParticleSystem
        {
            Sprite = zed,
            Rate = 0.9f,
            Lifetime = 2.6f,
            Speed = 0.6f,
            Direction = (50, 80),
            Sway = 1,
            StartsFull = true,
            Size = 0.5f,
            SizeOverLife = [0.4f, 1, 1.3f],
            AlphaOverLife = [0, 0.9f, 0],
            Space = Space.Local,
        });
    }
}
