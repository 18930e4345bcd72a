namespace Pao.Engine;

/// <summary>Places its active children in equal cells, row by row from the upper left, anew whenever something has changed.</summary>
[Requires(typeof(RectTransform))]
public sealed class GridLayout : Component
{
    readonly List<RectTransform> children = [];

    public Vector2 CellSize { get; set; } = new(100);

    /// <summary>How many cells a row has; 0 takes as many as fit.</summary>
    public int Columns { get; set; }

    /// <summary>Free room between the edges and the children.</summary>
    public Edges Padding { get; set; }

    public Vector2 Spacing { get; set; }

    /// <summary>Where the children lie together if there is more room: 0,1 is the upper left.</summary>
    public Vector2 Align { get; set; } = new(0, 1);

    /// <summary>Makes its own rectangle as large as the children need, as the content of a scroll view wants it.</summary>
    public bool FitsChildren { get; set; }

    /// <summary>Places the children now, for who cannot wait for the frame.</summary>
    public void Arrange()
    {
        children.Clear();
        for (int i = 0; i < GameObject.Children.Count; i++)
            if (GameObject.Children[i] is { IsActive: true, Rect: { } rectangle })
                children.Add(rectangle);

        RectTransform own = GameObject.Rect!;
        var padding = new Vector2(Padding.Width, Padding.Height);
        int columns = CountColumns(own.Size.X - padding.X), rows = (children.Count + columns - 1) / columns;
        Vector2 needed = rows == 0 ? Vector2.Zero : new Vector2(columns, rows) * (CellSize + Spacing) - Spacing;
        // Where the own width decides how many fit side by side, they can't decide it.
        if (FitsChildren) own.Size = new Vector2(Columns == 0 ? own.Size.X : needed.X + padding.X, needed.Y + padding.Y);
        Vector2 free = own.Size - padding - needed;
        // Measured from the upper left corner, downwards.
        Vector2 corner = new(Padding.Left + free.X * Align.X, Padding.Top + free.Y * (1 - Align.Y));
        for (int i = 0; i < children.Count; i++)
            Put(children[i], corner + new Vector2(i % columns, i / columns) * (CellSize + Spacing));
    }

    protected override void OnEnable() => Arrange();

    private protected override void Animate() => Arrange();

    int CountColumns(float room)
    {
        int fitting = (int)((room + Spacing.X + 0.01f) / Math.Max(1, CellSize.X + Spacing.X));
        return Math.Clamp(Columns > 0 ? Columns : fitting, 1, Math.Max(1, children.Count));
    }

    void Put(RectTransform child, Vector2 corner)
    {
        child.AnchorMin = child.AnchorMax = new Vector2(0, 1);
        child.SizeDelta = CellSize;
        child.AnchoredPosition = new Vector2(corner.X + CellSize.X * child.Pivot.X, -corner.Y - CellSize.Y * (1 - child.Pivot.Y));
    }
}
