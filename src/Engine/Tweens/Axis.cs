namespace Pao.Engine;

[Flags]
public enum Axis
{
    None = 0,
    X = 1,
    Y = 2,
    Z = 4,
    All = X | Y | Z,
}

/// <summary>What a place or a direction is measured in.</summary>
public enum Space
{
    World,

    /// <summary>The parent's space.</summary>
    Local,
}

static class Axes
{
    /// <summary>The value, with the chosen axes taken from another.</summary>
    public static Vector3 With(this Vector3 value, Axis axes, Vector3 other) => new(
        (axes & Axis.X) != 0 ? other.X : value.X,
        (axes & Axis.Y) != 0 ? other.Y : value.Y,
        (axes & Axis.Z) != 0 ? other.Z : value.Z);

    /// <summary>Those in which a vector has any length.</summary>
    public static Axis Of(Vector3 value) =>
        (value.X != 0 ? Axis.X : 0) | (value.Y != 0 ? Axis.Y : 0) | (value.Z != 0 ? Axis.Z : 0);
}
