using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;

namespace Pao.Engine;

/// <summary>
/// Paints a piece as a tile: beside copies of itself it shows no seam. Its first shape is the ground, and as large as the tile; what
/// reaches beyond it comes in again at the other side.
/// </summary>
sealed class PatternPainter
{
    /// <summary>How far painted edges may wander, in drawing units.</summary>
    const int Margin = 4;

    readonly SKPicture ground, details;
    readonly SKRectI tile;

    public PatternPainter(Shape piece, Sheet sheet)
    {
        ground = Draw(piece, shapes => shapes.Skip(1));
        details = Draw(piece, shapes => shapes.Take(1));
        tile = Layout.FindCells(ground, sheet, 1);
    }

    /// <summary>In drawing units.</summary>
    public Point Size => new(tile.Width, tile.Height);

    /// <param name="size">In pixels.</param>
    public byte[] Paint(Point size, float scale)
    {
        int margin = (int)MathF.Ceiling(Margin * scale), across = 1 + size.X / 4, down = 1 + size.Y / 4;
        using var drawn = new SKBitmap(new SKImageInfo(
            size.X + across + 2 * margin, size.Y + down + 2 * margin, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(drawn))
        {
            canvas.Translate(margin, margin);
            canvas.Scale((float)size.X / tile.Width, (float)size.Y / tile.Height);
            foreach (SKPicture layer in (SKPicture[])[ground, details])
                for (int row = -1; row <= 2; row++)
                    for (int column = -1; column <= 2; column++)
                        canvas.DrawPicture(layer, column * tile.Width - tile.Left, row * tile.Height - tile.Top);
        }
        var painted = new byte[drawn.ByteCount];
        Pao.Engine.Paint.Finish(drawn, new Point((int)(tile.Left * scale), (int)(tile.Top * scale)), scale, painted, drawn.Width,
            Point.Zero);

        // The paint's uneven tones go on over the right and lower edge, and fade into those at the other side.
        var pixels = new byte[size.X * size.Y * 4];
        SideBySide.For(size.Y, y =>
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

    static SKPicture Draw(Shape piece, Func<IEnumerable<XElement>, IEnumerable<XElement>> without)
    {
        XElement drawing = XElement.Parse(piece.Svg);
        XElement[] shapes =
            [.. drawing.Descendants().Where(e => !e.HasElements && !e.AncestorsAndSelf().Any(a => a.Name.LocalName is "defs" or "style"))];
        without(shapes).Remove();
        return new SKSvg().FromSvg(drawing.ToString(SaveOptions.DisableFormatting))!;
    }
}
