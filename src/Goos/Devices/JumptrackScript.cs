namespace Pao.Goos;

/// <summary>Carries the bouncy goo over anything, when he comes fast enough and roughly in its direction.</summary>
public sealed class JumptrackScript : Component
{
    const float Fast = 10, Landing = 5;

    /// <summary>How far his way may be off the track, as a cosine: 65 degrees.</summary>
    const float Straight = 0.42f;

    public Vector2 point1, point2;
    public float jumpTime = 0.7f;
    public Clip? jumpSound;

    Rigidbody2D? flying;

    /// <summary>Somebody has come to this end.</summary>
    internal void Hit(Collider2D other, bool isFirstEnd)
    {
        if (flying is not null || other.GameObject.Name != "BouncyGoo" || other.Body is not { } body) return;
        Vector2 to = isFirstEnd ? point2 : point1, way = Vector2.Normalize(to - (isFirstEnd ? point1 : point2));
        float speed = body.Velocity.Length();
        if (speed < Fast || Vector2.Dot(body.Velocity / speed, way) < Straight) return;
        StartRoutine(Jump(body, to, way));
    }

    IEnumerator<Wait> Jump(Rigidbody2D body, Vector2 to, Vector2 way)
    {
        flying = body;
        Sound.Play(jumpSound);
        yield return Wait.For(Flight.Along([to], body, jumpTime));
        body.Velocity = way * Landing;
        flying = null;
    }
}

/// <summary>How the bouncy goo crosses what is in his way: nothing stops him, and nobody holds him meanwhile.</summary>
static class Flight
{
    /// <param name="touchDown">Called at each place with its number.</param>
    public static IEnumerator<Wait> Along(Vector2[] places, Rigidbody2D body, float seconds, Action<int>? touchDown = null)
    {
        GameObject goo = body.GameObject;
        goo.Send(Messages.DisableTouch);
        Collider2D[] colliders = [.. goo.GetAllInChildren<Collider2D>().Where(c => c is { Enabled: true, IsTrigger: false })];
        foreach (Collider2D collider in colliders) collider.Enabled = false;
        for (int i = 0; i < places.Length; i++)
        {
            goo.Send(Messages.Jump);
            Vector2 from = goo.Position.ToVector2();
            for (float t = 0; t < 1; t += Time.Delta / seconds)
            {
                goo.Position = new Vector3(Vector2.Lerp(from, places[i], t), 0);
                body.Velocity = Vector2.Zero;
                yield return Wait.Frame;
            }
            touchDown?.Invoke(i);
        }
        foreach (Collider2D collider in colliders) collider.Enabled = true;
        goo.Send(Messages.EnableTouch);
    }
}

/// <summary>One end of a track.</summary>
public sealed class JumptrackEnd : Component
{
    public JumptrackScript track = null!;
    public bool isFirst;

    protected override void OnTriggerStay2D(Collider2D other) => track.Hit(other, isFirst);
}

public static class JumptrackBuilding
{
    /// <summary>The spot where he lands when he comes from the line's start.</summary>
    public static string FarEnd(string mark) => mark + " end 2";

    extension(LevelBuilder level)
    {
        /// <param name="mark">A line from one side of what he flies over to the other. Leave five units before it for the run-up.</param>
        public JumptrackScript Jumptrack(string mark, bool isTwoWay = true)
        {
            const float runUp = 4.5f;
            Vector2[] line = level.Plan.Line(mark);
            Vector2 way = Vector2.Normalize(line[^1] - line[0]);
            var track = level.Scene.Add<JumptrackScript>(t => (t.point1, t.point2, t.jumpSound) = (line[0], line[^1], level.Sound("jump")));
            string[] landings =
                [level.Plan.AddSpot(mark + " end 1", line[0] - way, 1.2f), level.Plan.AddSpot(FarEnd(mark), line[^1] + way, 1.2f)];
            foreach (string landing in landings) level.Riddle.AddSpot(landing);
            AddEnd(0, 1);
            if (isTwoWay) AddEnd(1, -1);
            return track;

            void AddEnd(int end, int side)
            {
                level.TrackEnd($"{mark} {end}", track, isFirst: end == 0);
                Vector2 start = line[end == 0 ? 0 : ^1] - side * way * runUp;
                string run = level.Plan.AddSpot($"{mark} run {end + 1}", start, 1.2f);
                level.Riddle.When(run, "BouncyGoo", (now, goo) => now.Move(goo, landings[1 - end]));
                level.Riddle.Stroke(run, line[end == 0 ? ^1 : 0] + side * way * 3, isBrisk: true);
            }
        }

        internal GameObject TrackEnd(string name, JumptrackScript track, bool isFirst)
        {
            GameObject sensor = level.Scene.Add(name, level.Things);
            (sensor.Layer, sensor.Position) = (GooLayers.Touchable, new Vector3(isFirst ? track.point1 : track.point2, 0));
            sensor.Add<CircleCollider2D>(c => (c.Radius, c.IsTrigger) = (1, true));
            sensor.Add<JumptrackEnd>(e => (e.track, e.isFirst) = (track, isFirst));
            return sensor;
        }
    }
}
