namespace Pao.Engine;

/// <summary>
/// Settings and questions that concern all bodies and colliders. Layers are given one bit each: <c>1u &lt;&lt; layer</c>. A query sees what
/// was moved, switched or changed just before it; the overloads with a list allocate nothing.
/// </summary>
public static class Physics2D
{
    public const uint AllLayers = uint.MaxValue;

    static Space2D Space => World.Current.Space2D;

    /// <summary>As on earth, and so again when the active scene ends.</summary>
    public static Vector2 Gravity
    {
        get => Space.Gravity;
        set => Space.Gravity = value;
    }

    /// <summary>Which object layers touch each other at all, as solids or as triggers.</summary>
    public static LayerTable Layers => Space.Layers;

    /// <summary>The first collider on a ray. One without direction finds what lies at its start.</summary>
    /// <param name="startInside">Whether it hits what it starts in.</param>
    public static RayHit2D? Raycast(
        Vector2 from, Vector2 direction, float distance = float.PositiveInfinity, uint layers = AllLayers, bool triggers = true,
        bool startInside = true)
    {
        List<RayHit2D> hits = Space.Queries.FindStruck(from, direction, distance, new(layers, triggers, startInside));
        return hits.Count > 0 ? hits[0] : null;
    }

    /// <summary>The first collider between two points.</summary>
    public static RayHit2D? Linecast(Vector2 from, Vector2 to, uint layers = AllLayers, bool triggers = true, bool startInside = true) =>
        Raycast(from, to - from, Vector2.Distance(from, to), layers, triggers, startInside);

    /// <summary>All colliders on a ray, the nearest first.</summary>
    public static RayHit2D[] RaycastAll(
        Vector2 from, Vector2 direction, float distance = float.PositiveInfinity, uint layers = AllLayers, bool triggers = true,
        bool startInside = true) =>
        [.. Space.Queries.FindStruck(from, direction, distance, new(layers, triggers, startInside))];

    public static void RaycastAll(
        List<RayHit2D> hits, Vector2 from, Vector2 direction, float distance = float.PositiveInfinity, uint layers = AllLayers,
        bool triggers = true, bool startInside = true) =>
        Fill(hits, Space.Queries.FindStruck(from, direction, distance, new(layers, triggers, startInside)));

    /// <summary>The collider at a point; of several, the nearest to the viewer.</summary>
    public static Collider2D? OverlapPoint(Vector2 point, uint layers = AllLayers, bool triggers = true) =>
        OverlapCircle(point, 0, layers, triggers);

    public static Collider2D? OverlapCircle(Vector2 center, float radius, uint layers = AllLayers, bool triggers = true) =>
        First(FindInCircle(center, radius, layers, triggers));

    /// <summary>All colliders at a point, the nearest to the viewer first.</summary>
    public static Collider2D[] OverlapPointAll(Vector2 point, uint layers = AllLayers, bool triggers = true) =>
        OverlapCircleAll(point, 0, layers, triggers);

    public static Collider2D[] OverlapCircleAll(Vector2 center, float radius, uint layers = AllLayers, bool triggers = true) =>
        [.. FindInCircle(center, radius, layers, triggers)];

    public static Collider2D[] OverlapBoxAll(Vector2 center, Vector2 size, float angle = 0, uint layers = AllLayers,
        bool triggers = true) =>
        [.. FindInBox(center, size, angle, layers, triggers)];

    public static void OverlapPointAll(List<Collider2D> found, Vector2 point, uint layers = AllLayers, bool triggers = true) =>
        OverlapCircleAll(found, point, 0, layers, triggers);

    public static void OverlapCircleAll(List<Collider2D> found, Vector2 center, float radius, uint layers = AllLayers,
        bool triggers = true) =>
        Fill(found, FindInCircle(center, radius, layers, triggers));

    public static void OverlapBoxAll(List<Collider2D> found, Vector2 center, Vector2 size, float angle = 0, uint layers = AllLayers,
        bool triggers = true) =>
        Fill(found, FindInBox(center, size, angle, layers, triggers));

    static List<Collider2D> FindInCircle(Vector2 center, float radius, uint layers, bool triggers)
    {
        Space.Queries.Wanted.Circle(center, radius);
        return Space.Queries.FindTouching(new QueryFilter2D(layers, triggers));
    }

    static List<Collider2D> FindInBox(Vector2 center, Vector2 size, float angle, uint layers, bool triggers)
    {
        Space.Queries.Wanted.Rectangle(center, size, angle);
        return Space.Queries.FindTouching(new QueryFilter2D(layers, triggers));
    }

    static Collider2D? First(List<Collider2D> found) => found.Count > 0 ? found[0] : null;

    static void Fill<T>(List<T> list, List<T> found)
    {
        list.Clear();
        list.AddRange(found);
    }
}
