namespace Pao.Goos.Autumn;

/// <summary>Waddles after its mother, round walls the way that she took, and peeps now and then.</summary>
[Requires(typeof(Rigidbody2D))]
sealed class Gosling : Component
{
    const float Waddle = 14, StepsPerUnit = 5, Walking = 0.5f;

    /// <summary>How close it comes to her, and how far her footprints lie apart.</summary>
    const float Distance = 2.1f, Stride = 0.7f;

    public GameObject? mother;

    /// <summary>The footprint that it makes for.</summary>
    public required GameObject goal;

    public required GameObject look;
    public required Clip peep;

    /// <summary>From the last one that it has seen.</summary>
    readonly List<Vector2> footprints = [];

    double nextPeep;
    float walked;

    protected override void Start() => nextPeep = Time.Now + Chance.Float(0.5f, 4);

    public void Peep()
    {
        Sound.Play(peep);
        look.PunchScale(0.2f, 0.4f);
        nextPeep = Time.Now + Chance.Float(4, 9);
    }

    protected override void FixedUpdate()
    {
        if (mother == null) return;
        Vector2 she = mother.Position.ToVector2();
        if (footprints is [] || Vector2.Distance(footprints[^1], she) > Stride) footprints.Add(she);
        bool seesHer = Sees(she);
        footprints.RemoveRange(0, seesHer ? footprints.Count - 1 : Math.Max(0, footprints.FindLastIndex(Sees)));
        goal.Position = seesHer ? mother.Position : new Vector3(footprints[0], 0);
        Need<SimpleMoveToScript>().distance = seesHer ? Distance : 0.1f;
    }

    protected override void Update()
    {
        Vector2 speed = Need<Rigidbody2D>().Velocity;
        if (speed.Length() < Walking) return;
        walked += speed.Length() * Time.Delta;
        look.LocalAngle = MathHelper.ToDegrees(MathF.Atan2(speed.Y, speed.X)) + Waddle * MathF.Sin(StepsPerUnit * walked);
        if (Time.Now > nextPeep) Peep();
    }

    bool Sees(Vector2 place) => Physics2D.Linecast(Position.ToVector2(), place, 1u << GooLayers.Wall, triggers: false) is null;
}

static class GoslingBuilding
{
    extension(LevelBuilder level)
    {
        /// <param name="mother">The goo that it takes for one.</param>
        public void Gosling(string mark, string mother)
        {
            GameObject gosling = level.Thing("gosling", mark);
            (gosling.Tag, gosling.Layer) = ("Boulder", GooLayers.Boulder); // as heavy as a stone to a button
            gosling.Add(new Rigidbody2D
            {
                Mass = 0.15f,
                Drag = 5,
                Freeze = Freeze2D.Rotation,
                IsSmooth = true,
            });
            gosling.Add(new CircleCollider2D { Radius = 0.42f, Material = new PhysicsMaterial2D(0) });
            GameObject goal = level.Scene.Add("goal", level.Things);
            goal.Position = gosling.Position;
            var manners = gosling.Add(new Gosling { look = gosling.Children[0], goal = goal, peep = level.Sound("peep") });
            gosling.Children[0].OnTap(manners, g => g.Peep());
            gosling.Add(new SimpleMoveToScript { forceMultiplier = 3, targetObject = goal });
            level.WhenGoosAreThere(goos => manners.mother = goos[GooKind.IndexOf(mother)]);
        }
    }
}
