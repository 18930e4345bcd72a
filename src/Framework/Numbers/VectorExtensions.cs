/*
 * Shortens vectors to their X and Y, measures distances as extension calls, and joins a flat
 * vector with a depth.
 */
namespace Mox.Kaprio;

public static class VectorExtensions
{
    public static Vector2 ToVector2(this Vector3 v) => new(v.X, v.Y);
    /// <summary>
    /// W is dropped, not divided by.
    /// </summary>
    public static Vector2 ToVector2(this Vector4 v) => new(v.X, v.Y);
    public static float Distance(this Vector2 a, Vector2 b) => Vector2.Distance(a, b);
    public static float Distance(this Vector3 a, Vector3 b) => Vector3.Distance(a, b);
}

public static class VectorUtil
{
    public static Vector3 ConstructVector(Vector2 xy, float z) => new(xy, z);
}
