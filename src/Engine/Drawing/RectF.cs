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

    /// <summary>True when they share an area, not only an edge.</summary>
    public bool Overlaps(RectF other) => X < other.Right && other.X < Right && Y < other.Far && other.Y < Far;
}
