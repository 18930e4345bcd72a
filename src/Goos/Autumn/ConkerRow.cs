namespace Pao.Goos.Autumn;

/// <summary>Conkers that hang side by side. A nudge at one end runs through them all, and only the one at the other end swings.</summary>
sealed class ConkerRow : Component
{
    /// <summary>How fast it flies off, by who nudged, and what is left of it when it comes back.</summary>
    const float Hard = 13, Soft = 5, Kept = 0.6f;

    const float Home = 0.12f, LeastKnock = 2;

    public required GameObject[] conkers;
    public required Clip clack;

    Vector2 way;
    readonly Vector2[] homes = new Vector2[2];
    readonly float[] returning = new float[2];

    /// <param name="end">0 or 1.</param>
    public void Nudge(int end, bool isHard) => Knock(end, isHard ? Hard : Soft);

    protected override void Start()
    {
        (homes[0], homes[1]) = (conkers[0].Position.ToVector2(), conkers[^1].Position.ToVector2());
        way = Vector2.Normalize(homes[1] - homes[0]);
    }

    protected override void FixedUpdate()
    {
        for (int end = 0; end < 2; end++)
        {
            Vector2 outwards = Outwards(end);
            float away = Vector2.Dot(End(end).Position.ToVector2() - homes[end], outwards);
            if (away > Home) returning[end] = -Vector2.Dot(End(end).Need<Rigidbody2D>().Velocity, outwards);
            else if (returning[end] > LeastKnock) Knock(end, returning[end] * Kept);
            if (away <= Home) returning[end] = 0;
        }
    }

    void Knock(int end, float speed)
    {
        Sound.Play(clack);
        foreach (GameObject conker in conkers) conker.Children[0].PunchScale(0.06f, 0.3f);
        End(1 - end).Need<Rigidbody2D>().Velocity = Outwards(1 - end) * speed;
    }

    GameObject End(int end) => conkers[end == 0 ? 0 : ^1];

    Vector2 Outwards(int end) => end == 0 ? -way : way;
}

/// <summary>Feels who bumps against the conker at one end.</summary>
sealed class ConkerEnd : Component
{
    const float Bump = 1;

    public required ConkerRow row;
    public int end;

    public void Tap() => row.Nudge(end, false);

    protected override void OnTriggerEnter2D(Collider2D other)
    {
        if (other.GameObject.Tag != "Goo" || other.Body is not { } body) return;
        Vector2 towards = Vector2.Normalize((Position - other.GameObject.Position).ToVector2());
        if (Vector2.Dot(body.Velocity, towards) > Bump) row.Nudge(end, other.GameObject.Name == GooKind.Sturdy);
    }
}

static class ConkerBuilding
{
    const int Count = 5;
    const float Radius = 0.95f, Swing = 4.2f, String = 2.7f;

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from the middle of the first to that of the last. Nobody gets past them.</param>
        /// <returns>What the riddle calls it when the last one has swung.</returns>
        public string Conkers(string mark)
        {
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]);
            string swung = mark + " swung", before = level.Plan.AddSpot(mark + " nudge", line[0] - way * 4, 0.8f);
            Vector2 across = Radius * new Vector2(-way.Y, way.X);
            level.Plan.AddLine(mark + " in between", level.Plan.Spot(mark) - across, level.Plan.Spot(mark) + across);
            level.Riddle.AddGate(mark + " in between");
            level.Riddle.When(before, GooKind.Sturdy, (now, _) => now.Do(swung));
            level.Riddle.Stroke(before, line[0] - way, isBrisk: true);

            GameObject[] conkers = [.. Enumerable.Range(0, Count).Select(Hang)];
            var row = level.Scene.Add(new ConkerRow { conkers = conkers, clack = level.Sound("clack") });
            Loosen(0, -way);
            Loosen(1, way);
            return swung;

            GameObject Hang(int i)
            {
                Vector2 place = Vector2.Lerp(line[0], line[^1], i / (Count - 1f));
                GameObject conker = level.Scene.Add($"{mark} {i + 1}", level.Things), peg = level.Scene.Add("peg", level.Things);
                (conker.Tag, conker.Layer, conker.Position) = ("Boulder", GooLayers.Boulder, new Vector3(place, 0));
                peg.SiblingIndex = 0; // the strings are tied behind them
                peg.Position = new Vector3(place + new Vector2(0, String), 0);
                level.Look("conker", conker);
                conker.Add(new Rigidbody2D
                {
                    Kind = BodyKind.Static,
                    Drag = 0.3f,
                    Freeze = Freeze2D.Rotation,
                    IsSmooth = true,
                });
                conker.Add(new CircleCollider2D { Radius = Radius, Material = new PhysicsMaterial2D(0) });
                peg.Add(new LineRenderer { Width = 0.13f, Color = new Color(247, 231, 201) });
                peg.Add(new LineRendererScript { points = [peg, conker] });
                return conker;
            }

            void Loosen(int end, Vector2 outwards)
            {
                GameObject conker = conkers[end == 0 ? 0 : ^1], feeler = level.Scene.Add("feeler", conker);
                conker.Need<Rigidbody2D>().Kind = BodyKind.Dynamic;
                conker.Add(new SliderJoint2D { Angle = MathHelper.ToDegrees(MathF.Atan2(outwards.Y, outwards.X)), Limits = (-Swing, 0) });
                conker.Add(new SpringJoint2D { Frequency = 0.55f, Damping = 0 });
                conker.Add<SpringCenterScript>();
                feeler.Layer = GooLayers.Touchable;
                feeler.Add(new CircleCollider2D { Radius = 1.35f, IsTrigger = true });
                var script = feeler.Add(new ConkerEnd { row = row, end = end });
                conker.Children[0].OnTap(script, e => e.Tap());
            }
        }
    }
}
