namespace Pao.Engine;

/// <summary>A rectangle. Unless it is given a size, it fits what is seen of its object.</summary>
public sealed class BoxCollider2D : Collider2D
{
    [Copied] Vector2 size = Vector2.One;

    public Vector2 Size { get => size; set => Set(ref size, value); }

    private protected override void AddTo(ShapeBuilder shapes)
    {
        Vector2 low = Offset - size / 2, high = Offset + size / 2;
        shapes.AddPolygon([low, new(high.X, low.Y), high, new(low.X, high.Y)]);
    }
}
