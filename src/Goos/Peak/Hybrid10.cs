namespace Pao.Goos.Peak;

/// <summary>A snowball swings through the whirl while sturdy stands on her plate. She steps off just when it lies on the button.</summary>
sealed class Hybrid10 : Level
{
    const string Swings = "snowball swings", Lies = "snowball lies on the button";

    public override void Build(LevelBuilder level)
    {
        level.Stage.Piece("whirl").Add<SimpleRotationScript>(r => r.rotationSpeed = -60);
        TriggerScript2 button = level.PlainButton("button-1", level.Door("seal"));

        Vector2[] way = level.Plan.Line("swing");
        GameObject snowball = level.Scene.Add("snowball", level.Things), look = level.Look("stone", snowball);
        (snowball.Tag, snowball.Layer, snowball.Position) = ("Boulder", GooLayers.Boulder, new Vector3(way[0], 0));
        var body = snowball.Add<Rigidbody2D>(b => (b.Kind, b.IsSmooth) = (BodyKind.Kinematic, true));
        snowball.Add<CircleCollider2D>(c => c.Radius = 0.95f);

        GameObject plate = level.Thing("plate", "plate");
        level.Area(plate);
        var swing = plate.Add<SwingWhileHeavy>(s =>
        {
            s.ball = body;
            s.rolling = look;
            s.from = way[0];
            s.to = way[^1];
            s.plate = plate.Children[0];
            s.stamp = level.Sound("stamp");
        });

        level.Plan.AddSpot("beside the plate", level.Plan.Spot("plate") + new Vector2(3.6f, 0));
        level.Riddle.When("plate", GooKind.Sturdy, (now, _) => now.Do(Swings).Undo(Lies));
        level.Riddle.When("beside the plate", GooKind.Sturdy, (now, _) => now.IsDone(Swings) ? now.Do(Lies).Undo(Swings) : now);
        level.Riddle.Sign(Swings, () => swing.IsSwinging);
        level.Riddle.Sign(Lies, () => button.IsActivated && !swing.IsSwinging);
        level.Riddle.Open("seal", now => now.IsDone(Lies));
    }

    /// <summary>While the sturdy goo stands here, a ball swings to and fro. Without her it stops dead.</summary>
    sealed class SwingWhileHeavy : Component
    {
        const float Period = 6, Radius = 0.95f;

        public Rigidbody2D ball = null!;
        public GameObject rolling = null!, plate = null!;
        public Vector2 from, to;
        public Clip? stamp;

        float time;

        public bool IsSwinging { get; private set; }

        protected override void FixedUpdate()
        {
            if (!IsSwinging) return;
            time += Time.FixedStep;
            Vector2 place = Vector2.Lerp(from, to, (1 - MathF.Cos(time * MathF.Tau / Period)) / 2);
            ball.Velocity = (place - ball.Position.ToVector2()) / Time.FixedStep;
            rolling.LocalAngle -= MathHelper.ToDegrees(ball.Velocity.X * Time.FixedStep / Radius);
        }

        protected override void OnTriggerEnter2D(Collider2D other)
        {
            if (other.GameObject.Tag != "Goo") return;
            Sound.Play(stamp);
            bool isHeavy = other.GameObject.Name == GooKind.Sturdy;
            plate.PunchScale(isHeavy ? -0.2f : -0.05f, 0.5f);
            IsSwinging |= isHeavy;
        }

        protected override void OnTriggerExit2D(Collider2D other)
        {
            if (other.GameObject.Name != GooKind.Sturdy) return;
            IsSwinging = false;
            ball.Velocity = Vector2.Zero;
        }
    }
}
