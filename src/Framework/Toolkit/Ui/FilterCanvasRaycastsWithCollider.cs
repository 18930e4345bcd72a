namespace Mox.Kaprio;

/// <summary>Fingers hit a piece of a canvas only where a collider lies.</summary>
public sealed class FilterCanvasRaycastsWithCollider : Component, ITouchFilter
{
    public required Collider2D _collider;

    public bool IsHit(Vector2 screen, Camera camera) => _collider.IsHit(camera, screen);
}
