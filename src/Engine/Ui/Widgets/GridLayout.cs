namespace Pao.Engine;

/// <summary>Equal cells in rows, from the upper left.</summary>
public sealed class GridLayout : ChildLayout
{
    int columns;

    public Vector2 CellSize { get; set; } = new(100);

    /// <summary>How many cells a row has; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    protected override bool WrapsAtWidth => Columns == 0;

    protected override Vector2 Measure(List<RectTransform> children, Vector2 room)
    {
        int fitting = (int)((room.X + Spacing.X + 0.01f) / Math.Max(1, CellSize.X + Spacing.X));
        columns = Math.Clamp(Columns > 0 ? Columns : fitting, 1, Math.Max(1, children.Count));
        int rows = (children.Count + columns - 1) / columns;
        return rows == 0 ? Vector2.Zero : new Vector2(columns, rows) * (CellSize + Spacing) - Spacing;
    }

    protected override void Place(List<RectTransform> children, Vector2 corner, Vector2 size)
    {
        for (int i = 0; i < children.Count; i++)
            Put(children[i], corner + new Vector2(i % columns, i / columns) * (CellSize + Spacing), CellSize);
    }
}
