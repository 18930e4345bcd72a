namespace Pao.Goos.DarkForest;

/// <summary>The goos are stars. Lay one on each empty place; lines join them, and a bear climbs down.</summary>
sealed class DarkForestPuzzle : Level
{
    /// <summary>It plays in the sky.</summary>
    public override bool IsDark => false;

    public override void Build(LevelBuilder level)
    {
        GameObject bear = level.Stage.Piece("bear");
        HollowScript[] stars = level.Picture(bear, hollows: [("star 1", null), ("star 2", null), ("star 3", null), ("star 4", null)]);
        bear.Add(new AudioSource { Clip = level.Sound("bear"), PlayOnAwake = true });
        bear.Add<ClimbingDown>();
        for (int i = 0; i < stars.Length; i++)
        {
            Vector2[] way = level.Plan.Line($"outline {i + 1}");
            (HollowScript from, HollowScript to) = (stars[i], stars[(i + 1) % stars.Length]);
            level.Scene.Add("outline", level.Things).Add(new StarLine { way = way, from = from, to = to });
        }
    }

    sealed class ClimbingDown : Component
    {
        protected override void OnEnable()
        {
            GameObject.FadeTo(0, 0);
            GameObject.FadeTo(1, 0.5f);
            GameObject.MoveBy(new Vector3(0, -1.2f, 0), 1.4f, Ease.OutBounce);
        }
    }

    /// <summary>Grows from star to star as soon as both of its ends are lit.</summary>
    sealed class StarLine : Component
    {
        const float Speed = 14;

        public required Vector2[] way;
        public required HollowScript from, to;

        LineRenderer line = null!;
        int next;

        protected override void Start()
        {
            line = GameObject.Add(new LineRenderer { Width = 0.16f, Color = new Color(255, 217, 120), HasRoundEnds = true });
            line.Points.AddRange([new Vector3(way[0], 0), new Vector3(way[0], 0)]);
            next = 1;
        }

        protected override void Update()
        {
            if (next == way.Length || !from.IsFilled || !to.IsFilled) return;
            Vector2 tip = line.Points[^1].ToVector2(), rest = way[next] - tip;
            float step = Speed * Time.Delta;
            if (rest.Length() > step)
            {
                line.Points[^1] = new Vector3(tip + Vector2.Normalize(rest) * step, 0);
                return;
            }
            line.Points[^1] = new Vector3(way[next], 0);
            if (++next < way.Length) line.Points.Add(line.Points[^1]);
        }
    }
}
