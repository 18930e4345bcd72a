using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Pao.Engine;

/// <summary>A drawing's text in the colours of one palette, and what is made of it: read from disk, or painted and kept there.</summary>
sealed class Original(string svg, string sharedShapes, float scale, DrawingCache cache)
{
    /// <summary>Raise it when the same text would give other places or pixels than before, or files in another form.</summary>
    const int LoaderVersion = 12;

    readonly string key = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(
        string.Create(CultureInfo.InvariantCulture, $"{LoaderVersion} {scale} {sharedShapes}\0{svg}"))))[..32];
    readonly Lock gate = new();
    readonly ConcurrentDictionary<int, Lock> pageGates = new();

    // Weak, because it takes much memory and is needed only until every page has been painted once.
    readonly WeakReference<Sheet> sheet = new(null!);

    public Layout GetLayout()
    {
        string name = $"{key}.layout";
        if (cache.Read(name) is { } bytes) return Layout.FromBytes(bytes);
        Layout layout = Layout.Of(GetSheet(), scale);
        cache.Write(name, layout.ToBytes());
        return layout;
    }

    public byte[] GetPage(Layout layout, int page)
    {
        string name = $"{key}-{page}.page";
        Point size = layout.Pages[page];
        // Whoever wants what somebody is painting gets it sooner by waiting.
        lock (pageGates.GetOrAdd(page, static _ => new()))
        {
            if (cache.Read(name) is { } kept && kept.Length == size.X * size.Y * 4) return kept;
            byte[] pixels = PagePainter.Paint(GetSheet(), layout, page);
            cache.Write(name, pixels, PixelBlocks.LengthFor(size.X));
            return pixels;
        }
    }

    public PixelBlocks GetPageForCard(Layout layout, int page)
    {
        Point size = layout.Pages[page];
        return cache.ReadBlocks($"{key}-{page}.page", size.X * size.Y * 4, PixelBlocks.LengthFor(size.X)) is { } blocks
            ? PixelBlocks.Lent(blocks, size.X, size.Y)
            : PixelBlocks.Of(GetPage(layout, page), size.X, size.Y);
    }

    /// <summary>Whether the page had to be painted for it.</summary>
    public bool Keep(Layout layout, int page)
    {
        if (cache.Has($"{key}-{page}.page")) return false;
        GetPage(layout, page);
        return true;
    }

    /// <summary>
    /// A piece as a tile, with its size in drawing units. It is painted, or read from disk, when its pixels are asked for.
    /// </summary>
    public (Picture Picture, Point Size) GetPattern(string id)
    {
        Point covered = GetPatternSize(id), pixels = InPixels(covered);
        return (new Picture(pixels.X, pixels.Y, () => cache.Read(PatternName(id)) ?? PaintPattern(id)), covered);
    }

    /// <summary>Paints a tile that has never been painted, so that it is found on disk.</summary>
    /// <returns>Whether that was needed.</returns>
    public bool KeepPattern(string id)
    {
        if (cache.Has(PatternName(id))) return false;
        PaintPattern(id);
        return true;
    }

    byte[] PaintPattern(string id)
    {
        PatternPainter pattern = GetPainter(id);
        byte[] pixels = pattern.Paint(InPixels(pattern.Size), scale);
        cache.Write(PatternName(id), pixels);
        return pixels;
    }

    Point GetPatternSize(string id)
    {
        string name = $"{key}-{id}.size";
        if (cache.Read(name) is { Length: 8 } kept) return new Point(BitConverter.ToInt32(kept, 0), BitConverter.ToInt32(kept, 4));
        Point size = GetPainter(id).Size;
        cache.Write(name, [.. BitConverter.GetBytes(size.X), .. BitConverter.GetBytes(size.Y)]);
        return size;
    }

    PatternPainter GetPainter(string id)
    {
        Sheet sheet = GetSheet();
        return new PatternPainter(sheet.Shapes.First(shape => shape.Id == id), sheet);
    }

    string PatternName(string id) => $"{key}-{id}.pattern";

    Point InPixels(Point size) => new(Math.Max(1, (int)MathF.Round(size.X * scale)), Math.Max(1, (int)MathF.Round(size.Y * scale)));

    Sheet GetSheet()
    {
        lock (gate)
        {
            if (!sheet.TryGetTarget(out Sheet? found)) sheet.SetTarget(found = new Sheet(svg, sharedShapes));
            return found;
        }
    }
}
