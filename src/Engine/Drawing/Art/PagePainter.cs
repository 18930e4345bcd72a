using SkiaSharp;

namespace Pao.Engine;

/// <summary>Draws all pieces of one page, side by side on all processors.</summary>
static class PagePainter
{
    /// <summary>Large pieces are drawn in bands of this many rows, each on its own.</summary>
    const int Band = 128;

    public static byte[] Paint(Sheet sheet, Layout layout, int page)
    {
        Point size = layout.Pages[page];
        var pixels = new byte[size.X * size.Y * 4];
        int[] pieces = [.. Enumerable.Range(0, layout.Pieces.Length)
            .Where(i => layout.Pieces[i] is { HasPicture: true } piece && piece.PageNumber == page)];
        SideBySide.For(pieces.Length, nth =>
        {
            int i = pieces[nth];
            Piece piece = layout.Pieces[i];
            var place = new Point((int)MathF.Round(piece.X * layout.Scale), (int)MathF.Round(piece.Y * layout.Scale));
            using SKBitmap drawn = Draw(sheet.Shapes[i].Drawing, place, piece.Source, layout.Scale);
            Pao.Engine.Paint.Finish(drawn, place, layout.Scale, pixels, size.X, piece.Source.Location);
        });
        return pixels;
    }

    static SKBitmap Draw(SKPicture drawing, Point place, Rectangle size, float scale)
    {
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        SideBySide.For((size.Height + Band - 1) / Band, i =>
        {
            int top = i * Band;
            using var band = new SKBitmap();
            bitmap.ExtractSubset(band, new SKRectI(0, top, size.Width, Math.Min(top + Band, size.Height)));
            using var canvas = new SKCanvas(band);
            canvas.Translate(-place.X, -place.Y - top);
            canvas.Scale(scale);
            canvas.DrawPicture(drawing);
        });
        return bitmap;
    }
}
