namespace Pao.Engine;

/// <summary>Places its active children one after the other, anew whenever something has changed.</summary>
[Requires(typeof(RectTransform))]
public abstract class ChildLayout : Component
{
    readonly List<RectTransform> children = [];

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
        Vector2 needed = Measure(children, own.Size - padding);
        if (FitsChildren) own.Size = new Vector2(WrapsAtWidth ? own.Size.X : needed.X + padding.X, needed.Y + padding.Y);
        Vector2 free = own.Size - padding - needed;
        // Measured from the upper left corner, downwards.
        Place(children, new Vector2(Padding.Left + free.X * Align.X, Padding.Top + free.Y * (1 - Align.Y)), needed);
    }

    /// <summary>The own width decides how the children are laid out, so they can't decide it.</summary>
    protected virtual bool WrapsAtWidth => false;

    protected override void OnEnable() => Arrange();

    protected abstract Vector2 Measure(List<RectTransform> children, Vector2 room);

    protected abstract void Place(List<RectTransform> children, Vector2 corner, Vector2 size);

    /// <summary>Puts a child's upper left corner to a place below and right of the own one.</summary>
    protected static void Put(RectTransform child, Vector2 corner, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = new Vector2(0, 1);
        child.SizeDelta = size;
        child.AnchoredPosition = new Vector2(corner.X + size.X * child.Pivot.X, -corner.Y - size.Y * (1 - child.Pivot.Y));
    }

    private protected override void Animate() => Arrange();
}
