namespace Pao.Engine;

/// <summary>A sprite on a canvas, stretched to the object's rectangle. Without a sprite it is a plain area of its colour.</summary>
public class Image : Graphic, IPictured
{
    public Sprite? Sprite { get; set; }

    /// <summary>Keeps the sprite's proportions and lies in the middle of the rectangle.</summary>
    public bool PreserveAspect { get; set; }

    /// <summary>Parts of the sprite, in design units, that keep their size when the rest is stretched.</summary>
    public Edges Borders { get; set; }

    public FillMethod FillMethod { get; set; }

    public FillOrigin FillOrigin { get; set; }

    public bool FillClockwise { get; set; } = true;

    /// <summary>From 0, nothing, to 1, all.</summary>
    public float FillAmount
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    protected override Texture? Texture => Sprite?.Texture;

    /// <summary>The sprite's size as it was drawn, in design units.</summary>
    public Vector2 NativeSize => Sprite is null ? Rect.Size : Sprite.Size * Screen.UnitsPerWorldUnit;

    public void SetNativeSize() => Rect.Size = NativeSize;

    protected override void Fill(GraphicShape shape)
    {
        RectF area = PreserveAspect && Sprite is not null ? FitInto(Rect.Area, Sprite.Size) : Rect.Area;
        RectF source = Sprite?.Source ?? RectF.Whole;
        if (FillMethod != FillMethod.None) PartialFill.Add(shape, this, area, source);
        else if (Borders != default && Sprite is not null) AddSlices(shape, area, source);
        else shape.Quad(area, source, Color);
    }

    static RectF FitInto(RectF room, Vector2 shape)
    {
        Vector2 size = shape * Math.Min(room.Width / shape.X, room.Height / shape.Y);
        Vector2 corner = room.Center - size / 2;
        return new RectF(corner.X, corner.Y, size.X, size.Y);
    }

    /// <summary>Nine parts: corners keep their size, edges stretch along, the middle both ways.</summary>
    void AddSlices(GraphicShape shape, RectF area, RectF source)
    {
        // Where there is too little room for both borders, they shrink together.
        Vector2 native = NativeSize;
        float shrink = Math.Min(1, Math.Min(area.Width / Math.Max(Borders.Width, 1), area.Height / Math.Max(Borders.Height, 1)));
        ReadOnlySpan<float> x = [area.X, area.X + Borders.Left * shrink, area.Right - Borders.Right * shrink, area.Right];
        ReadOnlySpan<float> y = [area.Far, area.Far - Borders.Top * shrink, area.Y + Borders.Bottom * shrink, area.Y];
        Vector2 unit = source.Size / native;
        ReadOnlySpan<float> u = [source.X, source.X + Borders.Left * unit.X, source.Right - Borders.Right * unit.X, source.Right];
        ReadOnlySpan<float> v = [source.Y, source.Y + Borders.Top * unit.Y, source.Far - Borders.Bottom * unit.Y, source.Far];
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
                shape.Quad(
                    RectF.Between(new(x[column], y[row + 1]), new(x[column + 1], y[row])),
                    RectF.Between(new(u[column], v[row]), new(u[column + 1], v[row + 1])), Color);
    }
}
