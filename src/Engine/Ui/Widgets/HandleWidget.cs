namespace Pao.Engine;

/// <summary>A widget with a handle that a finger moves along a line.</summary>
[Requires(typeof(TakenAtOnce))]
public abstract class HandleWidget : Selectable, IBeginDrag, IDrag
{
    Vector2 grip;

    protected HandleWidget() => Transition = Transition.None;

    public bool IsVertical { get; set; }

    /// <summary>Moves within its parent's rectangle.</summary>
    public RectTransform? Handle { get; set; }

    /// <summary>Where the handle is, from 0 (left or bottom) to 1.</summary>
    protected abstract float Share { get; set; }

    RectTransform Line => (Handle is null ? null : Handle.GameObject.Parent?.Rect) ?? GameObject.Rect!;

    /// <summary>A finger beside the handle calls it; on the handle it takes hold of it where it is.</summary>
    void IBeginDrag.OnBeginDrag(Gesture gesture)
    {
        if (CameraOf(GameObject) is not { } camera) return;
        bool isOnHandle = Handle is not null && Handle.Area.Contains(Handle.FromScreen(gesture.Position, camera));
        grip = isOnHandle ? Handle!.FromScreen(gesture.Position, camera) - Handle.Area.Center : Vector2.Zero;
    }

    void IDrag.OnDrag(Gesture gesture) => Follow(gesture);

    /// <summary>Places the handle's anchors, as a part of the line.</summary>
    protected static void Span(RectTransform part, bool isVertical, float from, float to)
    {
        part.AnchorMin = isVertical ? part.AnchorMin with { Y = from } : part.AnchorMin with { X = from };
        part.AnchorMax = isVertical ? part.AnchorMax with { Y = to } : part.AnchorMax with { X = to };
    }

    /// <summary>How much of the line the handle covers, so that its middle cannot go there.</summary>
    protected virtual float HandleShare => 0;

    static Camera? CameraOf(GameObject o) => o.GetInParents<Canvas>()?.SeenBy ?? Camera.Main;

    void Follow(Gesture gesture)
    {
        if (!IsInteractable || CameraOf(GameObject) is not { } camera) return;
        RectF line = Line.Area;
        Vector2 middle = (Line.FromScreen(gesture.Position, camera) - grip - line.Min) / line.Size;
        float free = 1 - HandleShare, place = IsVertical ? middle.Y : middle.X;
        // On a line that is squeezed to nothing, as when its window goes, no place can be told from another.
        if (free > 0 && float.IsFinite(place)) Share = Math.Clamp((place - HandleShare / 2) / free, 0, 1);
    }
}
