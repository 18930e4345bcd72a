namespace Pao.Engine;

/// <summary>A texture on a canvas: a camera's picture, a video, something painted.</summary>
public class RawImage : Graphic
{
    public Texture? Picture { get; set; }

    /// <summary>The part of the texture that it shows, 0 to 1 from the lower left. May reach beyond it.</summary>
    public RectF UvRect { get; set; } = RectF.Whole;

    protected override Texture? Texture => Picture;

    public void SetNativeSize()
    {
        if (Picture is not null) Rect.Size = new Vector2(Picture.Width, Picture.Height);
    }

    protected override void Fill(GraphicShape shape) => shape.Quad(Rect.Area, UvRect with { Y = 1 - UvRect.Far }, Color);
}
