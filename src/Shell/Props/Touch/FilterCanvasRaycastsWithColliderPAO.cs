namespace Mox.Kaprio;

/// <summary>Fingers hit a piece of a canvas only within a collider: its object's own, unless it is given another.</summary>
public sealed class FilterCanvasRaycastsWithColliderPAO : Component, ITouchFilter
{
    public bool _assignColliderManually;
    public Collider2D? _collider;

    public bool IsHit(Vector2 screen, Camera camera) => IsRaycastLocationValid(screen, camera);

    public bool IsRaycastLocationValid(Vector2 screenPoint, Camera eventCamera) => _collider!.IsHit(eventCamera, screenPoint);

    protected override void Awake()
    {
        if (!_assignColliderManually) _collider = Get<Collider2D>();
    }
}
