namespace Pao.Goos.Autumn;

/// <summary>Looks where it waddles, and peeps now and then on its way. It goes round walls as its mother did.</summary>
[Requires(typeof(Rigidbody2D))]
sealed class Gosling : Component
{
    const float Waddle = 14, StepsPerUnit = 5, Walking = 0.5f, Distance = 2.1f;

    /// <summary>Where it saw its mother last.</summary>
    public required GameObject trail;

    public GameObject? mother;
    public required GameObject look;
    public required Clip peep;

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
        bool seesHer = Physics2D.Linecast(
            Position.ToVector2(), mother.Position.ToVector2(), 1u << GooLayers.Wall, triggers: false) is null;
        if (seesHer) trail.Position = mother.Position;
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
            GameObject trail = level.Scene.Add("trail", level.Things);
            trail.Position = gosling.Position;
            var manners = gosling.Add(new Gosling { look = gosling.Children[0], trail = trail, peep = level.Sound("peep") });
            gosling.Children[0].OnTap(manners, g => g.Peep());
            gosling.Add(new SimpleMoveToScript { forceMultiplier = 3, targetObject = trail });
            level.WhenGoosAreThere(goos => manners.mother = goos[GooKind.IndexOf(mother)]);
        }
    }
}
