using SkiaSharp;

namespace Pao.Engine;

/// <summary>Paints a piece as a tile: beside copies of itself it shows no seam.</summary>
static class PatternPainter
{
    /// <summary>How far painted edges may wander, in drawing units.</summary>
    const int Margin = 4;

    /// <param name="tile">What repeats, in drawing units.</param>
    /// <param name="size">In pixels.</param>
    public static byte[] Paint(SKPicture drawing, SKRectI tile, Point size, float scale)
    {
        int margin = (int)MathF.Ceiling(Margin * scale), across = size.X / 4, down = size.Y / 4;
        using var drawn = new SKBitmap(new SKImageInfo(
            size.X + across + 2 * margin, size.Y + down + 2 * margin, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(drawn))
        {
            canvas.Translate(margin, margin);
            canvas.Scale((float)size.X / tile.Width, (float)size.Y / tile.Height);
            for (int row = -1; row <= 1; row++)
                for (int column = -1; column <= 1; column++)
                    canvas.DrawPicture(drawing, column * tile.Width - tile.Left, row * tile.Height - tile.Top);
        }
        var painted = new byte[drawn.ByteCount];
        Pao.Engine.Paint.Finish(drawn, new Point((int)(tile.Left * scale), (int)(tile.Top * scale)), scale, painted, drawn.Width, Point.Zero);

        // The paint's uneven tones go on over the right and lower edge, and fade into those at the other side.
        var pixels = new byte[size.X * size.Y * 4];
        Parallel.For(0, size.Y, y =>
        {
            float lower = Math.Max(0, 1 - (float)y / down);
            int upperRow = (margin + y) * drawn.Width + margin, lowerRow = upperRow + (lower > 0 ? size.Y * drawn.Width : 0);
            for (int x = 0; x < size.X; x++)
            {
                float right = Math.Max(0, 1 - (float)x / across);
                int farther = right > 0 ? x + size.X : x;
                for (int channel = 0; channel < 4; channel++)
                    pixels[(y * size.X + x) * 4 + channel] = (byte)(0.5f + float.Lerp(
                        float.Lerp(painted[(upperRow + x) * 4 + channel], painted[(upperRow + farther) * 4 + channel], right),
                        float.Lerp(painted[(lowerRow + x) * 4 + channel], painted[(lowerRow + farther) * 4 + channel], right), lower));
            }
        });
        return pixels;
    }
}
