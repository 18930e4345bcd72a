namespace Pao.Engine;

/// <summary>A rectangle of floats, measured from its corner with the smallest x and y.</summary>
public readonly record struct RectF(float X, float Y, float Width, float Height)
{
    public static RectF Whole => new(0, 0, 1, 1);

    public static RectF Between(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    public float Right => X + Width;

    /// <summary>The edge with the largest y.</summary>
    public float Far => Y + Height;

    public Vector2 Min => new(X, Y);

    public Vector2 Max => new(Right, Far);

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Far;

    /// <summary>As much wider at each side, and higher.</summary>
    public RectF Grow(float x, float y) => new(X - x, Y - y, Width + 2 * x, Height + 2 * y);

    /// <summary>True when they share an area, not only an edge.</summary>
    public bool Overlaps(RectF other) => X < other.Right && other.X < Right && Y < other.Far && other.Y < Far;

    /// <summary>The box around it when it stands in the plane of an object in the world.</summary>
    public BoundingBox Around(in Matrix world)
    {
        Vector3 middle = Vector3.Transform(new Vector3(Center, 0), world);
        Vector3 right = new(world.M11, world.M12, world.M13), up = new(world.M21, world.M22, world.M23);
        Vector3 reach = Absolute(right) * (Width / 2) + Absolute(up) * (Height / 2);
        return new BoundingBox(middle - reach, middle + reach);

        static Vector3 Absolute(Vector3 v) => new(MathF.Abs(v.X), MathF.Abs(v.Y), MathF.Abs(v.Z));
    }
}
