namespace Pao.Engine;

/// <summary>Where a ray met a 3D collider.</summary>
public readonly record struct RayHit3D(Collider3D Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public GameObject GameObject => Collider.GameObject;
}

/// <summary>Settings and questions that concern all 3D bodies and colliders. Layers are given one bit each.</summary>
public static class Physics3D
{
    static Space3D Space => World.Current.Space3D;

    /// <inheritdoc cref="Physics2D.Gravity"/>
    public static Vector3 Gravity
    {
        get => Space.Gravity;
        set => Space.Gravity = value;
    }

    /// <summary>Which object layers touch each other at all, as solids or as triggers.</summary>
    public static LayerTable Layers => Space.Layers;

    /// <summary>The first collider on a ray. One that it starts in is hit at once.</summary>
    public static RayHit3D? Raycast(Vector3 from, Vector3 direction, float distance = float.PositiveInfinity, uint layers = uint.MaxValue,
        bool triggers = true) =>
        Space.Raycast(from, direction, distance, layers, triggers);

    public static RayHit3D? Raycast(Ray ray, float distance = float.PositiveInfinity, uint layers = uint.MaxValue, bool triggers = true) =>
        Space.Raycast(ray.Position, ray.Direction, distance, layers, triggers);

    /// <summary>All colliders that a sphere touches.</summary>
    public static Collider3D[] OverlapSphere(Vector3 center, float radius, uint layers = uint.MaxValue, bool triggers = true) =>
        [.. Space.FindInSphere(center, radius, layers, triggers)];
}
