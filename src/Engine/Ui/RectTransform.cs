namespace Pao.Engine;

/// <summary>
/// The rectangle of an object on a canvas. Its edges hold on to points of the parent's rectangle (the anchors, 0 to 1 from the
/// lower left), so it moves and grows with the parent. Works the same while the canvas is off.
/// </summary>
public sealed class RectTransform : Component
{
    [Copied] Vector2 anchorMin = new(0.5f), anchorMax = new(0.5f), pivot = new(0.5f), anchoredPosition, sizeDelta = new(100);

    public Vector2 AnchorMin { get => anchorMin; set => Set(ref anchorMin, value); }

    public Vector2 AnchorMax { get => anchorMax; set => Set(ref anchorMax, value); }

    /// <summary>The point of the rectangle that stands on the object's position, 0 to 1 from the lower left.</summary>
    public Vector2 Pivot { get => pivot; set => Set(ref pivot, value); }

    /// <summary>From the middle of the anchors (weighted by the pivot) to the pivot.</summary>
    public Vector2 AnchoredPosition { get => anchoredPosition; set => Set(ref anchoredPosition, value); }

    /// <summary>How much larger it is than the distance of its anchors; its plain size while they lie together.</summary>
    public Vector2 SizeDelta { get => sizeDelta; set => Set(ref sizeDelta, value); }

    public Vector2 Size
    {
        get => sizeDelta + (anchorMax - anchorMin) * ParentSize;
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    /// <summary>The lower left corner, measured from the pivot.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>Lower left, upper left, upper right, lower right, in the world.</summary>
    public (Vector3, Vector3, Vector3, Vector3) WorldCorners
    {
        get
        {
            (Vector2 min, Vector2 max) = (Min, Min + Size);
            return (Corner(min.X, min.Y), Corner(min.X, max.Y), Corner(max.X, max.Y), Corner(max.X, min.Y));
            Vector3 Corner(float x, float y) => GameObject.ToWorld(new Vector3(x, y, 0));
        }
    }

    /// <summary>The position that follows from anchors and offset.</summary>
    internal Vector2 LocalPlace
    {
        get => AnchorPoint + anchoredPosition;
        set => anchoredPosition = value - AnchorPoint;
    }

    Vector2 AnchorPoint => (GameObject.Parent?.Rect?.Min ?? Vector2.Zero)
        + (anchorMin + (anchorMax - anchorMin) * pivot) * ParentSize;

    Vector2 ParentSize => GameObject.Parent?.Rect?.Size ?? Vector2.Zero;

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        GameObject.MarkMoved();
    }
}
