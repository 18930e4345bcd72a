namespace Pao.Engine;

/// <summary>Shows a sprite where its object stands.</summary>
public sealed class SpriteRenderer : Renderer, IColored, IPictured
{
    static readonly GraphicShape clipped = new();

    Nearest<ScrollDepth> layer;

    public Sprite? Sprite { get; set; }

    /// <summary>Multiplies the sprite's colours; its alpha fades it.</summary>
    public Color Color { get; set; } = Color.White;

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>In world units, instead of the sprite's own size.</summary>
    public Vector2? Size { get; set; }

    public MaskMode Mask { get; set; }

    public override BoundingBox Bounds => Area.Around(GameObject.WorldMatrix);

    /// <summary>Where it lies around the object's position, flips included.</summary>
    public RectF Area
    {
        get
        {
            if (Sprite is null) return default;
            Vector2 size = Size ?? Sprite.Size, pivot = Sprite.Pivot;
            return new RectF((FlipX ? pivot.X - 1 : -pivot.X) * size.X, (FlipY ? pivot.Y - 1 : -pivot.Y) * size.Y, size.X, size.Y);
        }
    }

    internal override bool IsOpaque => Sprite?.Ink is not null && HidesIn(Color);

    internal override bool IsPaintedAt(in Ray sight)
    {
        if (Sprite is null || !IsBoxAt(sight) || layer.From(GameObject)?.Shows(sight) == false) return false;
        if (Mask == MaskMode.VisibleInside && !SpriteMask.IsAnyAt(sight)) return false;
        Ray local = GameObject.ToLocal(sight);
        Vector3 place = local.Position - local.Direction * (local.Position.Z / local.Direction.Z);
        RectF area = Area;
        float x = (place.X - area.X) / area.Width, y = (area.Far - place.Y) / area.Height;
        if (x is not (>= 0 and <= 1) || y is not (>= 0 and <= 1)) return false;
        return Sprite.Ink?.IsAt(FlipX ? 1 - x : x, FlipY ? 1 - y : y) != false;
    }

    internal override void Draw(Painter painter)
    {
        if (Sprite is null || Color.A == 0) return;
        RectF source = Sprite.Source;
        if (FlipX) source = source with { X = source.Right, Width = -source.Width };
        if (FlipY) source = source with { Y = source.Far, Height = -source.Height };
        painter.Mask = Mask;
        if (layer.From(GameObject) is { } scrolling && !scrolling.Holds(Bounds)) DrawWithin(scrolling.Artwork, painter, source);
        else painter.Quad(Sprite.Texture, Area, source, GameObject.WorldMatrix, Color, Material);
        painter.Mask = MaskMode.Ignored;
    }

    /// <summary>A layer that scrolls on its own must not reach into the neighbouring scene.</summary>
    void DrawWithin(Artwork scene, Painter painter, RectF source)
    {
        clipped.Clear();
        clipped.Quad(Area, source, Color);
        clipped.Place(GameObject.WorldMatrix, Color.White, 1);
        clipped.Clip(scene.GameObject.WorldMatrix, scene.Area);
        clipped.Draw(painter, Sprite!.Texture, Material);
    }
}
