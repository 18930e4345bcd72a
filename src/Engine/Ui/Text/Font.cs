/*
 * Measures letters at size 100 and divides by it, so callers multiply by their own font size; the
 * typeface loads on first use and advances are kept per letter.
 */
using SkiaSharp;

namespace Pao.Engine;

/// <summary>The app's one font, in parts of its size. Works without a window.</summary>
static class Font
{
    const float MeasuredAt = 100;

    static readonly Dictionary<char, float> advances = [];
    static readonly Lazy<SKTypeface> typeface = new(Load);
    static readonly Lazy<SKFont> measure = new(() => At(MeasuredAt));

    /// <summary>
    /// Skia's ascent is negative, as its y runs downwards; here it is a positive height.
    /// </summary>
    public static float Ascent => -measure.Value.Metrics.Ascent / MeasuredAt;

    public static float LineHeight => measure.Value.Spacing / MeasuredAt;

    /// <summary>How far the next letter stands from this one.</summary>
    public static float Advance(char letter)
    {
        if (!advances.TryGetValue(letter, out float advance))
            advances[letter] = advance = measure.Value.MeasureText([letter]) / MeasuredAt;
        return advance;
    }

    /// <summary>
    /// Each call makes a new font, which GlyphPage disposes after painting. Without hinting, widths
    /// measured at 100 hold in proportion at other sizes.
    /// </summary>
    public static SKFont At(float size) => new(typeface.Value, size)
    {
        Subpixel = true,
        LinearMetrics = true,
        Hinting = SKFontHinting.None,
        Edging = SKFontEdging.Antialias,
    };

    static SKTypeface Load()
    {
        string file = AppFiles.PathOf("Fonts", "Roboto-Bold.ttf");
        if (File.Exists(file) && SKTypeface.FromFile(file) is { } found) return found;
        Log.Error($"The font {file} is missing or broken; texts use another one.");
        return SKTypeface.Default;
    }
}
