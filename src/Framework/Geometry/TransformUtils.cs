namespace Mox.Kaprio;

public static class TransformUtils
{
    /// <summary>The smallest rectangle around all; an empty one around none.</summary>
    public static RectF SeekArea(IEnumerable<RectF> rects)
    {
        RectF? area = null;
        foreach (RectF rect in rects)
            area = area is { } box ? RectF.Between(Vector2.Min(box.Min, rect.Min), Vector2.Max(box.Max, rect.Max)) : rect;
        return area ?? default;
    }

    public static RectF SeekArea(IEnumerable<RectTransform> rects) => SeekArea(rects.Select(rect => rect.WorldRect));

    /// <summary>The middle of that area.</summary>
    public static Vector2 SeekCenter(IEnumerable<RectF> rects) => SeekArea(rects).Center;
}

public static class GeomHelpers
{
    /// <summary>False when they share no area.</summary>
    public static bool IntersectRects(RectF r1, RectF r2, out RectF ri)
    {
        bool overlap = r1.Overlaps(r2);
        ri = overlap ? RectF.Between(Vector2.Max(r1.Min, r2.Min), Vector2.Min(r1.Max, r2.Max)) : default;
        return overlap;
    }
}

public static class CameraExtensions
{
    /// <summary>What an orthographic camera sees of the world.</summary>
    public static RectF GetOrthoGraphicViewWorldRect(this Camera camera)
    {
        if (!camera.IsOrthographic) throw new Exception("Cannot ask orthographic view from non-orthographic camera.");
        float height = camera.OrthographicSize * 2, width = height * Screen.Width / Screen.Height;
        return new RectF(camera.Position.X - width / 2, camera.Position.Y - height / 2, width, height);
    }
}

public static class BoxColliderExtensions
{
    public static BoundingBox GetWorldBounds(this BoxCollider3D box) => box.Bounds;
}
