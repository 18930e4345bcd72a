/*
 * Lays children along one line at their own sizes: Measure adds up lengths and takes the greatest
 * breadth, then Place walks the same list, moving the corner on by each child's length plus
 * spacing.
 */
namespace Pao.Engine;

/// <summary>Children of their own sizes side by side, or one below the other.</summary>
public sealed class RowLayout : ChildLayout
{
    public bool IsColumn { get; set; }

    protected override Vector2 Measure(List<RectTransform> children, Vector2 room)
    {
        Vector2 size = Vector2.Zero;
        foreach (RectTransform child in children)
            size = IsColumn
                ? new Vector2(Math.Max(size.X, child.Size.X), size.Y + child.Size.Y + Spacing.Y)
                : new Vector2(size.X + child.Size.X + Spacing.X, Math.Max(size.Y, child.Size.Y));
        // The loop adds a gap after the last child too: widths 30 and 50 with spacing 10 give 100,
        // so 10 comes off.
        if (children.Count > 0) size -= IsColumn ? new Vector2(0, Spacing.Y) : new Vector2(Spacing.X, 0);
        return size;
    }

    protected override void Place(List<RectTransform> children, Vector2 corner, Vector2 size)
    {
        foreach (RectTransform child in children)
        {
            Vector2 own = child.Size, free = size - own;
            if (IsColumn)
            {
                Put(child, corner + new Vector2(free.X * Align.X, 0), own);
                corner.Y += own.Y + Spacing.Y;
            }
            else
            {
                // Y counts downwards here, so Align.Y 1 leaves no room above the child.
                Put(child, corner + new Vector2(0, free.Y * (1 - Align.Y)), own);
                corner.X += own.X + Spacing.X;
            }
        }
    }
}
