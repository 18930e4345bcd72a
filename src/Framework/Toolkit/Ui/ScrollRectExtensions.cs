namespace Mox.Kaprio;

public static class ScrollRectExtensions
{
    /// <summary>Brings a child of the content to where the content's own position was.</summary>
    public static void ScrollTo(this ScrollView scrollRect, int index) =>
        scrollRect.SnapTo(scrollRect.Content.GameObject.Children[index].Rect!);

    public static void SnapTo(this ScrollView scroll, RectTransform target)
    {
        // What was put into it in this frame has no place yet.
        scroll.Content.GameObject.Get<GridLayout>()?.Arrange();
        Vector3 way = scroll.GameObject.ToLocal(scroll.Content.Position) - scroll.GameObject.ToLocal(target.Position);
        scroll.Content.AnchoredPosition = new Vector2(way.X, way.Y);
    }
}
