namespace Mox.Kaprio;

/// <summary>Rectangles of canvases in the world. Their own is <see cref="RectTransform.WorldRect"/>.</summary>
public static partial class TransformExtensions
{
    public static float AreaSize(this RectTransform rectTransform) => rectTransform.Size.X * rectTransform.Size.Y;

    /// <summary>The middle of its anchors.</summary>
    public static Vector2 GetAnchor(this RectTransform rt) => (rt.AnchorMin + rt.AnchorMax) / 2;

    public static bool IntersectsWith(this RectF r1, RectF r2) => r1.Overlaps(r2);

    /// <param name="depth">1 takes in the direct children only.</param>
    public static RectF CalculateChildrenWorldBounds(this RectTransform rectTransform, int depth = 1) =>
        TransformUtils.SeekArea(rectTransform.GameObject.GetSeekComponentsInChildren<RectTransform>(maxDepth: depth));

    /// <summary>Lets it cover its children, which stay where they are.</summary>
    public static void ResizeToChildren(this RectTransform rectTransform, int depth = 1)
    {
        GameObject container = rectTransform.GameObject;
        RectF bounds = rectTransform.CalculateChildrenWorldBounds(depth);
        Vector3[] places = [.. container.Children.Select(child => child.Position)];

        Vector3 size = Vector3.TransformNormal(new Vector3(bounds.Size, 0), Matrix.Invert(container.WorldMatrix));
        rectTransform.SizeDelta = new Vector2(size.X, size.Y);
        container.Position = new Vector3(bounds.Min + bounds.Size * rectTransform.Pivot, container.Position.Z);

        for (int i = 0; i < places.Length; i++) container.Children[i].Position = places[i];
    }
}
