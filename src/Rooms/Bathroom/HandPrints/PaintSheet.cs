namespace Pao.Rooms.Bathroom;

/// <summary>A sheet that pictures are stamped on. Paint covers what was there before.</summary>
public sealed class PaintSheet(int width, int height)
{
    const int BytesPerPixel = 4;

    readonly byte[] pixels = new byte[width * height * BytesPerPixel];

    public Texture Texture { get; } = new(width, height);

    /// <param name="x">Its middle, in pixels from the lower left. What reaches over the edge is lost.</param>
    public void Stamp(Sprite picture, int x, int y)
    {
        Vector2 scale = new(picture.Texture.Width, picture.Texture.Height);
        Rectangle part = new((picture.Source.Min * scale).ToPoint(), (picture.Source.Size * scale).ToPoint());
        byte[] stamp = picture.Texture.GetPixels(part);
        int left = x - part.Width / 2, top = height - y - part.Height / 2;
        for (int row = Math.Max(0, -top); row < Math.Min(part.Height, height - top); row++)
            for (int column = Math.Max(0, -left); column < Math.Min(part.Width, width - left); column++)
            {
                ReadOnlySpan<byte> pixel = stamp.AsSpan((row * part.Width + column) * BytesPerPixel, BytesPerPixel);
                if (pixel[^1] != 0) pixel.CopyTo(pixels.AsSpan(((top + row) * width + left + column) * BytesPerPixel));
            }
        Texture.SetPixels(pixels);
    }

    public void Clear()
    {
        Array.Clear(pixels);
        Texture.SetPixels(pixels);
    }
}
