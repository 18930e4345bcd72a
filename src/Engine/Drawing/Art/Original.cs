using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Pao.Engine;

/// <summary>A drawing's text in the colours of one palette, and what is made of it: read from disk, or painted and kept there.</summary>
sealed class Original(string svg, string sharedShapes, float scale, DrawingCache cache)
{
    /// <summary>Raise it when the same text would give other places or pixels than before.</summary>
    const int LoaderVersion = 1;

    readonly string key = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(
        string.Create(CultureInfo.InvariantCulture, $"{LoaderVersion} {scale} {sharedShapes}\0{svg}"))))[..32];
    readonly Lock gate = new();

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
        if (cache.Read(name) is { } kept && kept.Length == size.X * size.Y * 4) return kept;
        byte[] pixels = PagePainter.Paint(GetSheet(), layout, page);
        cache.Write(name, pixels);
        return pixels;
    }

    public void Keep(Layout layout, int page)
    {
        if (!cache.Has($"{key}-{page}.page")) GetPage(layout, page);
    }

    Sheet GetSheet()
    {
        lock (gate)
        {
            if (!sheet.TryGetTarget(out Sheet? found)) sheet.SetTarget(found = new Sheet(svg, sharedShapes));
            return found;
        }
    }
}
