namespace Pao.Engine;

/// <summary>A line through points, smooth or straight, open or closed. It is asked by the fraction of its length, from 0 to 1.</summary>
public sealed class Spline
{
    const int StepsPerPiece = 32;

    /// <summary>How far around a place the direction is taken from, so that a follower doesn't jerk at corners.</summary>
    const float DirectionReach = 0.004f;

    readonly Vector3[] points, places;
    readonly float[] lengths;
    readonly bool isSmooth, isFlat;

    public Spline(IEnumerable<Vector3> points, bool isSmooth = true, bool isClosed = false)
    {
        this.points = [.. points];
        if (this.points.Length < 2) throw new ArgumentException("A line needs two points.");
        (this.isSmooth, IsClosed) = (isSmooth, isClosed);
        isFlat = Array.TrueForAll(this.points, point => point.Z == this.points[0].Z);

        int pieces = isClosed ? this.points.Length : this.points.Length - 1, steps = isSmooth ? StepsPerPiece : 1;
        places = new Vector3[pieces * steps + 1];
        lengths = new float[places.Length];
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = isSmooth && i < places.Length - 1 ? Curve(i / steps, (float)(i % steps) / steps) : Point(i / steps);
            if (i > 0) lengths[i] = lengths[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    public bool IsClosed { get; }

    public float Length => lengths[^1];

    /// <summary>Equal fractions are equally far apart. A closed line goes round and round.</summary>
    public Vector3 PositionAt(float fraction)
    {
        float along = (IsClosed ? fraction - MathF.Floor(fraction) : Math.Clamp(fraction, 0, 1)) * Length;
        int next = Array.BinarySearch(lengths, along);
        if (next < 0) next = ~next;
        next = Math.Clamp(next, 1, places.Length - 1);
        float step = lengths[next] - lengths[next - 1];
        return step > 0 ? Vector3.Lerp(places[next - 1], places[next], (along - lengths[next - 1]) / step) : places[next];
    }

    /// <summary>Where it leads to from there, of length 1.</summary>
    public Vector3 DirectionAt(float fraction)
    {
        Vector3 way = PositionAt(fraction + DirectionReach) - PositionAt(fraction - DirectionReach);
        return way == Vector3.Zero ? Vector3.UnitX : Vector3.Normalize(way);
    }

    /// <summary>To the left of the direction in the picture's plane; the sky's side of a line that leads into the depth.</summary>
    public Vector3 UpAt(float fraction)
    {
        Vector3 ahead = DirectionAt(fraction);
        return isFlat ? new Vector3(-ahead.Y, ahead.X, 0) : Vector3.Normalize(Vector3.UnitY - ahead * ahead.Y);
    }

    /// <summary>
    /// The fraction that lies nearest to a point, or the nearest within reach of where one is: a thing that is dragged along a winding
    /// line must not leap across.
    /// </summary>
    public float Nearest(Vector3 point, float from = 0, float reach = 1)
    {
        float nearest = float.MaxValue, found = from;
        for (int i = 1; i < places.Length; i++)
        {
            Vector3 step = places[i] - places[i - 1];
            float share = step == Vector3.Zero ? 0 : Math.Clamp(Vector3.Dot(point - places[i - 1], step) / step.LengthSquared(), 0, 1);
            float at = MathHelper.Lerp(lengths[i - 1], lengths[i], share) / Length;
            float way = MathF.Abs(at - from);
            if (IsClosed) way = Math.Min(way, 1 - way);
            float distance = Vector3.DistanceSquared(point, places[i - 1] + step * share);
            if (distance < nearest && way <= reach) (nearest, found) = (distance, at);
        }
        return found;
    }

    /// <summary>The same line with another point before its first.</summary>
    internal Spline StartingFrom(Vector3 point) => new([point, .. points, .. IsClosed ? points[..1] : []], isSmooth);

    Vector3 Point(int i) => IsClosed ? points[(i + points.Length) % points.Length] : points[Math.Clamp(i, 0, points.Length - 1)];

    /// <summary>Passes each point in the direction of its neighbours, as fast as they are near, so that it doesn't swing out.</summary>
    Vector3 Curve(int i, float share)
    {
        Vector3 a = Point(i), b = Point(i + 1);
        float length = Vector3.Distance(a, b);
        return Vector3.Hermite(a, Tangent(i) * length, b, Tangent(i + 1) * length, share);
    }

    Vector3 Tangent(int i)
    {
        Vector3 before = Point(i - 1), here = Point(i), after = Point(i + 1);
        float way = Vector3.Distance(before, here) + Vector3.Distance(here, after);
        return way > 0 ? (after - before) / way : Vector3.Zero;
    }
}
