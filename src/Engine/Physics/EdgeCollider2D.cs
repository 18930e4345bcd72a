namespace Pao.Engine;

/// <summary>A line of points, solid from both sides, such as the ground.</summary>
public sealed class EdgeCollider2D : Collider2D
{
    [Copied] Vector2[] points = [new(-0.5f, 0), new(0.5f, 0)];
    [Copied] bool isClosed;
    [Copied] Vector2? before, after;

    public Vector2[] Points { get => points; set => Set(ref points, value); }

    /// <summary>Joins the last point to the first.</summary>
    public bool IsClosed { get => isClosed; set => Set(ref isClosed, value); }

    /// <summary>
    /// The neighbour's last point before this line begins, in this object's units. Wheels then roll over the seam without a kick.
    /// </summary>
    public Vector2? Before { get => before; set => Set(ref before, value); }

    /// <summary>The second point of the line that goes on where this one ends.</summary>
    public Vector2? After { get => after; set => Set(ref after, value); }

    private protected override void AddTo(ShapeBuilder shapes) =>
        shapes.AddChain([.. points.Select(point => point + Offset)], isClosed, before + Offset, after + Offset);
}
