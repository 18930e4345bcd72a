namespace Pao.Engine;

/// <summary>Follows the finger that drags it.</summary>
public sealed class Draggable : Component, IBeginDrag, IDrag, IEndDrag
{
    Camera? camera;
    float distance;
    Vector3 grip;

    /// <summary>Where its position may go, in the world. A rectangle without height keeps it on a line.</summary>
    public RectF? Limits { get; set; }

    public bool IsHeld => camera is not null;

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        camera = GameObject.GetInParents<Canvas>()?.SeenBy ?? Camera.Main;
        if (camera is null) return;
        distance = camera.DistanceTo(Position);
        grip = Position - camera.ScreenToWorld(gesture.StartPosition, distance);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (camera is null) return;
        Vector3 target = camera.ScreenToWorld(gesture.Position, distance) + grip;
        if (Limits is { } limits)
        {
            target.X = Math.Clamp(target.X, limits.X, limits.Right);
            target.Y = Math.Clamp(target.Y, limits.Y, limits.Far);
        }
        Position = target;
    }

    void IEndDrag.OnEndDrag(Gesture gesture) => camera = null;
}
