namespace Pao.Engine;

/// <summary>
/// Makes an object of the world touchable where it is drawn, or in an area of one's own choice. Beside a collider it makes a small
/// thing easier to hit.
/// </summary>
public sealed class TouchArea : Component, ITouchable
{
    static readonly List<Renderer> shown = [];

    readonly List<Renderer> parts = [];
    Nearest<ScrollDepth> layer;
    int knownVersion;

    /// <summary>
    /// In the object's own units. Null is the box around all that it and its descendants show, but for those that have an area or a
    /// collider of their own.
    /// </summary>
    public RectF? Area { get; set; }

    /// <summary>Screen points around that box that belong to it, too, as far as nobody else is seen there. For what flies or rolls.</summary>
    public float Margin { get; set; }

    public bool IsHit(Camera camera, Vector2 screen) =>
        ScreenArea(camera) is { } area && area.Contains(screen) && layer.From(GameObject)?.Shows(camera.ScreenRay(screen)) != false;

    public RectF? ScreenArea(Camera camera)
    {
        BoundingBox? box = Area is { } area ? area.Around(GameObject.WorldMatrix) : Around(ShownParts());
        return box is { } all ? ScreenBox.Of(camera, all)?.Grow(Margin, Margin) : null;
    }

    /// <summary>Around all that an object and its descendants show, but for those that can be touched by themselves.</summary>
    public static RectF? ScreenAreaOf(GameObject o, Camera camera)
    {
        var parts = new List<Renderer>();
        AddParts(o, parts);
        return Around(Shown(parts)) is { } box ? ScreenBox.Of(camera, box) : null;
    }

    /// <summary>That of its front-most part; an area of one's own choice lies where the object would be drawn.</summary>
    public SortKey SortKey(Camera camera)
    {
        SortKey? front = null;
        if (Area is null)
            foreach (Renderer part in ShownParts()) BringForward(ref front, part.SortKey(camera));
        return front ?? OwnKey(camera);
    }

    /// <summary>An area of one's own choice counts as seen.</summary>
    public SortKey SortKeyAt(Camera camera, Vector2 screen, out bool isSeen)
    {
        isSeen = true;
        if (Area is not null) return OwnKey(camera);
        Ray sight = camera.ScreenRay(screen);
        SortKey? painted = null, boxed = null;
        foreach (Renderer part in ShownParts())
            if (part.IsPaintedAt(sight)) BringForward(ref painted, part.SortKey(camera));
            else if (part.IsBoxAt(sight)) BringForward(ref boxed, part.SortKey(camera));
        isSeen = painted is not null;
        return painted ?? boxed ?? OwnKey(camera);
    }

    /// <summary>Called by what listens to touches: an object that can be hit already needs no area.</summary>
    public static void Ensure(GameObject o)
    {
        if (o.Get<ITouchable>() is null) o.Add<TouchArea>();
    }

    SortKey OwnKey(Camera camera) =>
        new(SortingLayers.IndexOf("Default"), 0, camera.DistanceTo(Position), GameObject.HierarchyIndex);

    static BoundingBox? Around(List<Renderer> parts)
    {
        BoundingBox? box = null;
        foreach (Renderer part in parts) Include(ref box, part.Bounds);
        return box;
    }

    /// <summary>Good until the next one asks.</summary>
    List<Renderer> ShownParts()
    {
        int version = World.Current.HierarchyVersion + 1;
        if (knownVersion != version)
        {
            knownVersion = version;
            parts.Clear();
            AddParts(GameObject, parts);
        }
        return Shown(parts);
    }

    static void AddParts(GameObject o, List<Renderer> parts)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Renderer renderer)
                parts.Add(renderer);
        for (int i = 0; i < o.Children.Count; i++)
            if (o.Children[i].Get<ITouchable>() is null)
                AddParts(o.Children[i], parts);
    }

    /// <summary>What has faded away counts only where there is nothing else.</summary>
    static List<Renderer> Shown(List<Renderer> parts)
    {
        shown.Clear();
        foreach (Renderer part in parts)
            if (part is { IsActiveAndEnabled: true, IsTangible: true })
                shown.Add(part);
        if (shown.Exists(static part => !HasFaded(part))) shown.RemoveAll(HasFaded);
        return shown;
    }

    static bool HasFaded(Renderer part) => part is IColored { Color.A: 0 };

    static void BringForward(ref SortKey? front, SortKey key)
    {
        if (front is null || key.CompareTo(front.Value) > 0) front = key;
    }

    static void Include(ref BoundingBox? box, BoundingBox more) => box = box is null ? more : BoundingBox.CreateMerged(box.Value, more);
}
