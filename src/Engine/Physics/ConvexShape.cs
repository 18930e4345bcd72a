using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;

namespace Pao.Engine;

/// <summary>
/// Corners in the world, counter-clockwise, with a round border. A circle has one corner, an edge two. Filled anew for each use.
/// </summary>
/// <remarks>The solver has the same tests, but they allocate with every call.</remarks>
sealed class ConvexShape
{
    Vector2[] corners = new Vector2[16];
    int count;
    float radius;

    ReadOnlySpan<Vector2> Corners => corners.AsSpan(0, count);

    public AABB Box
    {
        get
        {
            (Vector2 low, Vector2 high) = (corners[0], corners[0]);
            foreach (Vector2 corner in Corners) (low, high) = (Vector2.Min(low, corner), Vector2.Max(high, corner));
            return new AABB(low - new Vector2(radius), high + new Vector2(radius));
        }
    }

    public ConvexShape Circle(Vector2 center, float radius)
    {
        this.radius = radius;
        count = 1;
        corners[0] = center;
        return this;
    }

    public ConvexShape Rectangle(Vector2 center, Vector2 size, float degrees)
    {
        (float sin, float cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        Vector2 right = new Vector2(cos, sin) * (MathF.Abs(size.X) / 2), up = new Vector2(-sin, cos) * (MathF.Abs(size.Y) / 2);
        radius = 0;
        count = 4;
        corners[0] = center - right - up;
        corners[1] = center + right - up;
        corners[2] = center + right + up;
        corners[3] = center - right + up;
        return this;
    }

    /// <param name="part">Which edge of a chain.</param>
    public ConvexShape Take(SolverShape shape, int part, Transform at)
    {
        if (shape is CircleShape circle) return Circle(Transform.Multiply(circle.Position, ref at), circle.Radius);
        ReadOnlySpan<Vector2> points = shape is ChainShape chain
            ? CollectionsMarshal.AsSpan(chain.Vertices).Slice(part, 2)
            : CollectionsMarshal.AsSpan(((PolygonShape)shape).Vertices);
        radius = 0;
        count = points.Length;
        if (corners.Length < count) corners = new Vector2[count * 2];
        for (int i = 0; i < count; i++) corners[i] = Transform.Multiply(points[i], ref at);
        return this;
    }

    /// <summary>How far it reaches in a direction.</summary>
    public float Extent(Vector2 direction)
    {
        float farthest = float.MinValue;
        foreach (Vector2 corner in Corners) farthest = MathF.Max(farthest, Vector2.Dot(corner, direction));
        return farthest + radius;
    }

    /// <param name="gap">How far apart they still count as touching.</param>
    public bool Touches(ConvexShape other, float gap)
    {
        float reach = radius + other.radius + gap;
        return !IsApart(Corners, other.Corners, reach) && !IsApart(other.Corners, Corners, reach) && !AreCornersApart(other, reach);
    }

    public bool Contains(Vector2 point)
    {
        if (count == 1) return Vector2.DistanceSquared(corners[0], point) <= radius * radius;
        return count > 2 && !IsApart(Corners, [point], 0);
    }

    /// <summary>True when one of the edges of a has all of b beyond it.</summary>
    static bool IsApart(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b, float reach)
    {
        if (a.Length == 1) return false;
        Vector2 from = a[^1];
        foreach (Vector2 to in a)
        {
            var outward = Vector2.Normalize(new Vector2(to.Y - from.Y, from.X - to.X));
            float nearest = float.MaxValue;
            foreach (Vector2 corner in b) nearest = MathF.Min(nearest, Vector2.Dot(corner - to, outward));
            if (nearest > reach) return true;
            from = to;
        }
        return false;
    }

    /// <summary>True when the line between their two nearest corners has a gap: the one case that edges don't show.</summary>
    bool AreCornersApart(ConvexShape other, float reach)
    {
        (float shortest, Vector2 axis) = (float.MaxValue, default);
        foreach (Vector2 a in Corners)
            foreach (Vector2 b in other.Corners)
                if (Vector2.DistanceSquared(a, b) < shortest)
                    (shortest, axis) = (Vector2.DistanceSquared(a, b), b - a);
        if (shortest <= reach * reach) return false;

        axis.Normalize();
        return -other.Extent(-axis) - Extent(axis) + radius + other.radius > reach;
    }
}
