namespace Pao.Engine;

/// <summary>Follows the finger that drags it; a second finger waits until the first lets go.</summary>
public sealed class Draggable : Component, IBeginDrag, IDrag, IEndDrag
{
    int? holder;
    Camera camera = null!;
    float distance;
    Vector3 grip;

    /// <summary>Where its position may go, in the world. A rectangle without height keeps it on a line.</summary>
    public RectF? Limits { get; set; }

    public bool IsHeld => holder is not null;

    protected override void Awake() => TouchArea.Ensure(GameObject);

    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        if (holder is not null || (GameObject.GetInParents<Canvas>()?.SeenBy ?? Camera.Main) is not { } seenBy) return;
        holder = gesture.Finger;
        camera = seenBy;
        distance = camera.DistanceTo(Position);
        grip = Position - camera.ScreenToWorld(gesture.StartPosition, distance);
    }

    void IDrag.OnDrag(Gesture gesture)
    {
        if (holder != gesture.Finger) return;
        Vector3 target = camera.ScreenToWorld(gesture.Position, distance) + grip;
        if (Limits is { } limits)
        {
            target.X = Math.Clamp(target.X, limits.X, limits.Right);
            target.Y = Math.Clamp(target.Y, limits.Y, limits.Far);
        }
        Position = target;
    }

    void IEndDrag.OnEndDrag(Gesture gesture)
    {
        if (holder == gesture.Finger) holder = null;
    }
}
