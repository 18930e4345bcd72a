namespace Pao.Engine;

/// <summary>
/// Makes an object of the world touchable where it is drawn, or in an area of one's own choice. Beside a collider it makes a small
/// thing easier to hit.
/// </summary>
public sealed class TouchArea : Component, ITouchable
{
    Nearest<ScrollDepth> layer;

    /// <summary>
    /// In the object's own units. Null is the box around all that it and its descendants show, but for those that have an area or a
    /// collider of their own.
    /// </summary>
    public RectF? Area { get; set; }

    public bool IsHit(Camera camera, Vector2 screen) =>
        ScreenArea(camera) is { } area && area.Contains(screen) && layer.From(GameObject)?.Shows(camera, screen) != false;

    public RectF? ScreenArea(Camera camera) => WorldBox() is { } box ? ScreenBox.Of(camera, box) : null;

    /// <summary>Around all that an object and its descendants show, but for those that can be touched by themselves.</summary>
    public static RectF? ScreenAreaOf(GameObject o, Camera camera)
    {
        BoundingBox? box = null;
        Measure(o, ref box);
        return box is { } all ? ScreenBox.Of(camera, all) : null;
    }

    /// <summary>That of its front-most part; an area with nothing drawn lies where the object would be drawn.</summary>
    public SortKey SortKey(Camera camera) => KeyOfParts(camera, null);

    public SortKey SortKeyAt(Camera camera, Vector2 screen) => KeyOfParts(camera, screen);

    /// <summary>An area of one's own choice counts as seen, and so does one where nothing is drawn at all.</summary>
    public bool IsSeenAt(Camera camera, Vector2 screen)
    {
        bool isDrawn = false;
        return Area is not null || IsDrawnAt(GameObject, camera, screen, ref isDrawn) || !isDrawn;
    }

    static bool IsDrawnAt(GameObject o, Camera camera, Vector2 screen, ref bool isDrawn)
    {
        for (int i = 0; i < o.Components.Count; i++)
        {
            if (o.Components[i] is not Renderer { Enabled: true, IsTangible: true } renderer) continue;
            isDrawn = true;
            if (renderer.IsDrawnAt(camera, screen)) return true;
        }
        for (int i = 0; i < o.Children.Count; i++)
            if (IsPart(o.Children[i]) && IsDrawnAt(o.Children[i], camera, screen, ref isDrawn))
                return true;
        return false;
    }

    /// <summary>Called by what listens to touches: an object that can be hit already needs no area.</summary>
    public static void Ensure(GameObject o)
    {
        if (o.Get<ITouchable>() is null) o.Add<TouchArea>();
    }

    SortKey KeyOfParts(Camera camera, Vector2? screen)
    {
        SortKey? front = null;
        if (Area is null) FindFront(GameObject, camera, screen, ref front);
        return front ?? new SortKey(
            SortingLayers.IndexOf("Default"), 0, camera.WorldToScreen(Position).Z, GameObject.HierarchyIndex);
    }

    BoundingBox? WorldBox()
    {
        BoundingBox? box = null;
        if (Area is { } area)
            for (int corner = 0; corner < 4; corner++)
            {
                Vector3 point =
                    GameObject.ToWorld(new Vector3((corner & 1) == 0 ? area.X : area.Right, (corner & 2) == 0 ? area.Y : area.Far, 0));
                Include(ref box, new BoundingBox(point, point));
            }
        else Measure(GameObject, ref box);
        return box;
    }

    static void Measure(GameObject o, ref BoundingBox? box)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Renderer { Enabled: true, IsTangible: true } renderer)
                Include(ref box, renderer.Bounds);
        for (int i = 0; i < o.Children.Count; i++)
            if (IsPart(o.Children[i]))
                Measure(o.Children[i], ref box);
    }

    static void FindFront(GameObject o, Camera camera, Vector2? screen, ref SortKey? front)
    {
        for (int i = 0; i < o.Components.Count; i++)
        {
            if (o.Components[i] is not Renderer { Enabled: true, IsTangible: true } renderer) continue;
            if (screen is { } point && ScreenBox.Of(camera, renderer.Bounds)?.Contains(point) != true) continue;
            SortKey key = renderer.SortKey(camera);
            if (front is null || key.CompareTo(front.Value) > 0) front = key;
        }
        for (int i = 0; i < o.Children.Count; i++)
            if (IsPart(o.Children[i]))
                FindFront(o.Children[i], camera, screen, ref front);
    }

    static bool IsPart(GameObject child) => child.IsActive && child.Get<ITouchable>() is null;

    static void Include(ref BoundingBox? box, BoundingBox more) => box = box is null ? more : BoundingBox.CreateMerged(box.Value, more);
}
