using SkiaSharp;

namespace Pao.Engine;

/// <summary>All letters that were drawn so far, in white, side by side on one texture.</summary>
static class GlyphPage
{
    const int Size = 1024, Gap = 2;

    /// <summary>Letters are painted at the next of these sizes and shrunk from there.</summary>
    static readonly int[] sizes = [24, 36, 54, 80, 120, 180];

    static readonly Dictionary<(char, int), Glyph> glyphs = [];
    static readonly SKBitmap bitmap = new(new SKImageInfo(Size, Size, SKColorType.Rgba8888, SKAlphaType.Premul));
    static readonly SKCanvas canvas = new(bitmap);
    static readonly Texture texture = new(Size, Size);
    static int x, y, rowHeight;
    static bool hasChanged;

    /// <summary>Where a letter lies around its place on the line, in parts of the font size (y up), and on the texture.</summary>
    public readonly record struct Glyph(RectF Area, RectF Source);

    /// <summary>Grows when the page was full and letters got new places.</summary>
    public static int Edition { get; private set; }

    public static Texture Texture
    {
        get
        {
            if (hasChanged) texture.SetPixels(bitmap.GetPixelSpan());
            hasChanged = false;
            return texture;
        }
    }

    public static Glyph Get(char letter, float fontSize)
    {
        int size = sizes[^1];
        for (int i = sizes.Length - 1; i >= 0 && sizes[i] >= fontSize; i--) size = sizes[i];
        if (!glyphs.TryGetValue((letter, size), out Glyph glyph)) glyphs[(letter, size)] = glyph = Paint(letter, size);
        return glyph;
    }

    static Glyph Paint(char letter, int size)
    {
        using SKFont font = Font.At(size);
        font.MeasureText([letter], out SKRect ink);
        if (ink.IsEmpty) return default;
        // A free pixel all around keeps the edges soft when the letter is scaled.
        int left = (int)MathF.Floor(ink.Left) - 1, top = (int)MathF.Floor(ink.Top) - 1;
        int width = (int)MathF.Ceiling(ink.Right) + 1 - left, height = (int)MathF.Ceiling(ink.Bottom) + 1 - top;

        FindRoom(width, height);
        using var white = new SKPaint { Color = SKColors.White, IsAntialias = true };
        canvas.DrawText(letter.ToString(), x - left, y - top, SKTextAlign.Left, font, white);
        hasChanged = true;
        var source = new RectF((float)x / Size, (float)y / Size, (float)width / Size, (float)height / Size);
        x += width + Gap;
        rowHeight = Math.Max(rowHeight, height);
        return new Glyph(new RectF((float)left / size, -(float)(top + height) / size, (float)width / size, (float)height / size), source);
    }

    static void FindRoom(int width, int height)
    {
        if (x + width > Size) (x, y, rowHeight) = (0, y + rowHeight + Gap, 0);
        if (y + height <= Size) return;
        (x, y, rowHeight) = (0, 0, 0);
        glyphs.Clear();
        canvas.Clear();
        Edition++;
    }
}
