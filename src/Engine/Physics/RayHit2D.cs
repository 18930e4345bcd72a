namespace Pao.Engine;

/// <summary>Where a ray met a collider.</summary>
/// <param name="Normal">Stands on the surface; points back along the ray when it started inside.</param>
public readonly record struct RayHit2D(Collider2D Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public GameObject GameObject => Collider.GameObject;
}
