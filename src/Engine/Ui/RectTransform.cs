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
        get => anchorMin == anchorMax ? sizeDelta : sizeDelta + (anchorMax - anchorMin) * ParentSize;
        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set => SetOffsets(value, OffsetMax);
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set => SetOffsets(OffsetMin, value);
    }

    /// <summary>The lower left corner, measured from the pivot.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>The rectangle in the object's own units, measured from the pivot.</summary>
    public RectF Area
    {
        get
        {
            Vector2 size = Size;
            return new RectF(-pivot.X * size.X, -pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>The smallest upright rectangle in the world that holds it.</summary>
    public RectF WorldRect
    {
        get
        {
            (Vector3 a, Vector3 b, Vector3 c, Vector3 d) = WorldCorners;
            Vector3 min = Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d)), max = Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d));
            return new RectF(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        }
    }

    /// <summary>Lower left, upper left, upper right, lower right, in the world.</summary>
    public (Vector3, Vector3, Vector3, Vector3) WorldCorners
    {
        get
        {
            RectF area = Area;
            return (Corner(area.X, area.Y), Corner(area.X, area.Far), Corner(area.Right, area.Far), Corner(area.Right, area.Y));
            Vector3 Corner(float x, float y) => GameObject.ToWorld(new Vector3(x, y, 0));
        }
    }

    /// <summary>The position that follows from anchors and offset.</summary>
    internal Vector2 LocalPlace
    {
        get => AnchorPoint + anchoredPosition;
        set => anchoredPosition = value - AnchorPoint;
    }

    Vector2 AnchorPoint
    {
        get
        {
            if (GameObject.Parent?.Rect is not { } parent) return Vector2.Zero;
            RectF area = parent.Area;
            return area.Min + (anchorMin + (anchorMax - anchorMin) * pivot) * area.Size;
        }
    }

    Vector2 ParentSize => GameObject.Parent?.Rect?.Size ?? Vector2.Zero;

    /// <summary>The point of its plane that a camera shows at a screen point, in the object's own units.</summary>
    public Vector2 FromScreen(Vector2 screen, Camera camera)
    {
        Ray sight = camera.ScreenRay(screen);
        var inverse = Matrix.Invert(GameObject.WorldMatrix);
        Vector3 start = Vector3.Transform(sight.Position, inverse), way = Vector3.TransformNormal(sight.Direction, inverse);
        Vector3 hit = start - way * (start.Z / way.Z);
        return new Vector2(hit.X, hit.Y);
    }

    /// <summary>Holds on to a point of the parent with the same point of its own: (1, 1) puts it into the upper right corner.</summary>
    public RectTransform Pin(float x, float y, Vector2 offset = default)
    {
        AnchorMin = AnchorMax = Pivot = new Vector2(x, y);
        AnchoredPosition = offset;
        return this;
    }

    /// <summary>Covers the parent, with this much left free at each edge, and grows with it.</summary>
    public RectTransform Cover(float margin = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        SetOffsets(new Vector2(margin), new Vector2(-margin));
        return this;
    }

    void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + sizeDelta * pivot;
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value || GameObject.Refuses(value, "rectangle")) return;
        field = value;
        GameObject.MarkMoved();
    }
}
