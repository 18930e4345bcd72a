namespace Pao.Engine;

/// <summary>A rectangle. One without a size gets that of what its object shows, when it wakes.</summary>
public sealed class BoxCollider2D : Collider2D
{
    [Copied] Vector2? size;

    public Vector2 Size { get => size ?? Vector2.One; set => Set(ref size, value); }

    protected override void Awake()
    {
        if (size is not null || Silhouette.Box(GameObject) is not { } seen) return;
        Size = seen.Size;
        Offset += seen.Center;
    }

    private protected override void AddTo(ShapeBuilder shapes)
    {
        Vector2 low = Offset - Size / 2, high = Offset + Size / 2;
        shapes.AddPolygon([low, new(high.X, low.Y), high, new(low.X, high.Y)]);
    }
}
