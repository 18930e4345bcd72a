namespace Pao.Engine;

/// <summary>A circle. One without a radius gets one after what its object shows, when it wakes.</summary>
public sealed class CircleCollider2D : Collider2D
{
    [Copied] float? radius;

    public float Radius { get => radius ?? 0.5f; set => Set(ref radius, value); }

    protected override void Awake()
    {
        if (radius is not null || Silhouette.Box(GameObject) is not { } seen) return;
        Radius = (seen.Width + seen.Height) / 4;
        Offset += seen.Center;
    }

    private protected override void AddTo(ShapeBuilder shapes) => shapes.AddCircle(Offset, Radius);
}
