namespace Pao.Rooms.Attic;

/// <summary>Fits images of any shape into frames.</summary>
static class Passepartout
{
    /// <summary>The middle of an image, as much as the frame has room for.</summary>
    public static Sprite Fill(Texture image, RectF area)
    {
        float width = MathF.Min(1, image.Height * area.Width / area.Height / image.Width);
        float height = MathF.Min(1, image.Width * area.Height / area.Width / image.Height);
        return new Sprite
        {
            Texture = image,
            Source = new RectF((1 - width) / 2, (1 - height) / 2, width, height),
            Size = area.Size,
            Pivot = -area.Min / area.Size,
        };
    }
}
