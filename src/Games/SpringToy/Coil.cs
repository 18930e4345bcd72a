namespace Pao.Games.SpringToy;

/// <summary>A spiral spring that is drawn between two things, however far they are apart.</summary>
[Requires(typeof(LineRenderer))]
public sealed class Coil : Component
{
    const int StepsOfTurn = 10;

    public required GameObject from, to;

    /// <summary>In the units of either thing.</summary>
    public Vector3 start, end;

    public float radius;
    public int turns;

    protected override void LateUpdate()
    {
        List<Vector3> points = Need<LineRenderer>().Points;
        points.Clear();
        Vector3 first = from.ToWorld(start) with { Z = 0 }, way = (to.ToWorld(end) with { Z = 0 }) - first;
        float length = MathF.Max(way.Length(), 0.01f);
        Vector3 along = way / length, across = new(-along.Y, along.X, 0);
        int steps = turns * StepsOfTurn;
        for (int i = 0; i <= steps; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / StepsOfTurn);
            // Seen a little from the side, so that its rings show.
            points.Add(first + way * i / steps + across * (radius * sin) + along * (radius * 0.9f * (1 - cos)));
        }
    }
}
