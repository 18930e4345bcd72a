using static Pao.Goos.MazeScript;

namespace Pao.Goos.Peak;

/// <summary>A new maze of snowmen, in the dark. The glow-worm knows one half of the way, and Silke lights the other.</summary>
sealed class Hybrid07 : Level
{
    public override bool IsDark => true;

    public override void Build(LevelBuilder level)
    {
        level.Kit.buttonsAtSide = -1;
        level.Maze("maze", columns: 4, rows: 3, walls: 5, [(2, 0, Side.Left), (1, 3, Side.Right)], delta: 4);
        FireFlyScript glowWorm = level.FireFly("worm");
        glowWorm.GameObject.IsActive = false;
        level.Scene.Add(new HalfTheWay
        {
            glowWorm = glowWorm,
            riddle = level.Riddle,
            from = level.Plan.Spot(GooKind.Bouncy),
            to = level.Plan.Spot(LevelBuilder.Bath),
        });
        level.Silke("moth");
    }

    /// <summary>Shows the glow-worm its way as soon as the maze stands.</summary>
    sealed class HalfTheWay : Component
    {
        /// <summary>Of the fine points of the way, one in so many.</summary>
        const int Step = 8;

        public required FireFlyScript glowWorm;
        public required Riddle riddle;
        public Vector2 from, to;

        protected override void Start()
        {
            List<Vector2> way = riddle.MapFor(riddle.Start, GooKind.IndexOf(GooKind.Bouncy)).FindWay(from, to, [], []);
            glowWorm.wayPoints = [.. way.Take(way.Count / 2).Where((_, i) => i % Step == 0).Select(place => new Vector3(place, 0))];
            glowWorm.GameObject.IsActive = true;
        }
    }
}
