namespace Pao.Engine;

public sealed class CircleCollider2D : Collider2D
{
    [Copied] float radius = 0.5f;

    public float Radius { get => radius; set => Set(ref radius, value); }

    private protected override void AddTo(ShapeBuilder shapes) => shapes.AddCircle(Offset, radius);
}
