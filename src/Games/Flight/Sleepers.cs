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
            sleeper.Add<BoxCollider2D>(b => (b.Size, b.Offset) = (new Vector2(row.Body.Width, row.Body.Height), row.Body.Center));
            sleeper.Add<Sleeper>(s =>
            {
                s.lift = row.Lift;
                s.duck = row.Duck;
                s.shape = shape;
                s.figure = animator;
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
            GameObject light = scene.Add(what, land);
            light.Add<SpriteRenderer>(r => r.Sprite = scene.Sprite("sleepers.svg", what));
            light.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (0.85f, true));
            light.Add<Sway>(s => (s.Degrees, s.Stretch, s.Seconds) = (9, 0.06f, 2));
            light.Add<FlappingCollectibleChecker>(c => c.effectPrefab = sparks.GameObject);
            light.IsActive = false;
            return light;
        })];
    }

    static void AddSnore(SceneBuilder scene, GameObject shape, Sprite zed, float height)
    {
        GameObject mouth = scene.Add("snore", shape);
        mouth.LocalPosition = new Vector3(0.7f, height, 0);
        mouth.Add<ParticleSystem>(p =>
        {
            p.Sprite = zed;
            p.Rate = 0.9f;
            p.Lifetime = 2.6f;
            p.Speed = 0.6f;
            p.Direction = (50, 80);
            p.Sway = 1;
            p.StartsFull = true;
            p.Size = 0.5f;
            p.SizeOverLife = [0.4f, 1, 1.3f];
            p.AlphaOverLife = [0, 0.9f, 0];
            p.Space = Space.Local;
        });
    }
}
