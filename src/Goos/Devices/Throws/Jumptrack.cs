namespace Pao.Goos;

public static class JumptrackBuilding
{
    /// <summary>The spot where he lands when he comes from the line's start.</summary>
    public static string FarEnd(string mark) => mark + " end 2";

    /// <summary>The spot where he begins to run towards the line's start.</summary>
    public static string RunUp(string mark) => mark + " run 1";

    /// <summary>The object that feels him come to the line's start.</summary>
    internal static string Start(string mark) => mark + " 0";

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from one side of what he flies over to the other. Leave five units before it for the run-up.</param>
        public JumptrackScript Jumptrack(string mark, bool isTwoWay = true)
        {
            const float runUp = 4.5f;
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]);
            var track = level.Scene.Add(new JumptrackScript { point1 = line[0], point2 = line[^1], jumpSound = level.Sound("jump") });
            string[] landings =
                [level.Plan.AddSpot(mark + " end 1", line[0] - way, 1.2f), level.Plan.AddSpot(FarEnd(mark), line[^1] + way, 1.2f)];
            foreach (string landing in isTwoWay ? landings : landings[1..]) level.Riddle.AddSpot(landing);
            AddEnd(0, 1);
            if (isTwoWay) AddEnd(1, -1);
            return track;

            void AddEnd(int end, int side)
            {
                level.TrackEnd(end == 0 ? Start(mark) : mark + " 1", track, isFirst: end == 0);
                Vector2 start = line[end == 0 ? 0 : ^1] - side * way * runUp;
                string run = level.Plan.AddSpot($"{mark} run {end + 1}", start, 1.2f);
                level.Riddle.When(run, GooKind.Bouncy, (now, goo) => now.Move(goo, landings[1 - end]));
                level.Riddle.Stroke(run, line[end == 0 ? ^1 : 0] + side * way * 3, isBrisk: true);
            }
        }

        internal GameObject TrackEnd(string name, JumptrackScript track, bool isFirst)
        {
            GameObject sensor = level.Scene.Add(name, level.Things);
            (sensor.Layer, sensor.Position) = (GooLayers.Touchable, new Vector3(isFirst ? track.point1 : track.point2, 0));
            sensor.Add(new CircleCollider2D { Radius = 1, IsTrigger = true });
            sensor.Add(new JumptrackEnd { track = track, isFirst = isFirst });
            return sensor;
        }
    }
}
