using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Pao.Engine;

/// <summary>Makes clean vector shapes look painted on paper: hand-cut edges, uneven paint and grain.</summary>
/// <remarks>The pattern is fixed to the drawing, so a piece and the background it was taken from still match.</remarks>
static unsafe class Paint
{
    /// <summary>How far edges wander, in drawing units, and how strongly the paint varies in patches and in grains.</summary>
    const float Wobble = 2.4f, Wash = 0.07f, Grain = 0.04f;

    static readonly float[] shiftX = Noise.Tile(1, (40, 1f), (14, 0.35f)), shiftY = Noise.Tile(2, (40, 1f), (14, 0.35f));
    static readonly float[] tones = [.. Noise.Tile(3, (128, 1f), (40, 0.6f), (14, 0.35f))
        .Zip(Noise.Tile(4, (2, 1f), (1, 0.8f)), (patches, grains) => patches * Wash + grains * Grain)];

    /// <param name="drawn">RGBA, premultiplied.</param>
    /// <param name="place">Where it lies in the scaled drawing.</param>
    /// <param name="page">The pixels to paint it on, <paramref name="pageWidth"/> a row, starting at <paramref name="to"/>.</param>
    public static void Finish(SKBitmap drawn, Point place, float scale, byte[] page, int pageWidth, Point to)
    {
        nint source = drawn.GetPixels();
        (int width, int height, int stride) = (drawn.Width, drawn.Height, drawn.RowBytes);
        int[] columns = [.. Enumerable.Range(0, width).Select(x => InTile(x + place.X, scale))];
        SideBySide.For(height, y => FinishRow(
            (byte*)source, y, height, stride, InTile(y + place.Y, scale) * Noise.Size, columns, Wobble * scale,
            MemoryMarshal.Cast<byte, uint>(page.AsSpan()).Slice((to.Y + y) * pageWidth + to.X, width)));
    }

    static int InTile(int pixel, float scale) => (int)(pixel / scale) & (Noise.Size - 1);

    /// <remarks>Optimized from its first call on: the first start paints more than all that follow.</remarks>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void FinishRow(byte* source, int y, int height, int stride, int noiseRow, int[] columns, float reach, Span<uint> painted)
    {
        ReadOnlySpan<float> acrossRow = shiftX.AsSpan(noiseRow, Noise.Size), downRow = shiftY.AsSpan(noiseRow, Noise.Size);
        ReadOnlySpan<float> toneRow = tones.AsSpan(noiseRow, Noise.Size);
        float mostX = columns.Length - 1.01f, mostY = height - 1.01f;
        for (int x = 0; x < columns.Length; x++)
        {
            int n = columns[x];
            float fromX = Math.Clamp(x + acrossRow[n] * reach, 0, mostX);
            float fromY = Math.Clamp(y + downRow[n] * reach, 0, mostY);
            int left = (int)fromX, top = (int)fromY;
            byte* at = source + top * stride + left * 4;
            ulong upper = *(ulong*)at, lower = *(ulong*)(at + stride);
            if ((upper | lower) == 0) continue;
            painted[x] = Tone(Mix(upper, lower, fromX - left, fromY - top), toneRow[n]);
        }
    }

    /// <summary>The colour between two pixels and the two below them.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector128<float> Mix(ulong upper, ulong lower, float x, float y)
    {
        (Vector128<float> a, Vector128<float> b) = Pair(upper);
        (Vector128<float> c, Vector128<float> d) = Pair(lower);
        Vector128<float> above = a + (b - a) * x, below = c + (d - c) * x;
        return above + (below - above) * y;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static (Vector128<float>, Vector128<float>) Pair(ulong pixels)
    {
        Vector128<ushort> wide = Vector128.WidenLower(Vector128.CreateScalar(pixels).AsByte());
        return (Vector128.ConvertToSingle(Vector128.WidenLower(wide).AsInt32()),
            Vector128.ConvertToSingle(Vector128.WidenUpper(wide).AsInt32()));
    }

    /// <summary>Light colours vary less and never burn out; warm ones darken towards brown, not grey.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Tone(Vector128<float> colour, float variation)
    {
        float red = colour.GetElement(0), green = colour.GetElement(1), blue = colour.GetElement(2), alpha = colour.GetElement(3);
        if (alpha < 0.5f) return 0;
        float light = Math.Max(Math.Max(red, green), Math.Max(blue, 1)) / alpha;
        float tone = Math.Min(1 + variation * (1.15f - 0.75f * light * light), 1 / light);
        float warmth = Math.Max(0, 1 - tone) * 0.5f * Math.Clamp((red - blue) / alpha * 4, 0, 1);

        Vector128<int> rounded =
            Vector128.ConvertToInt32(colour * Vector128.Create(tone + warmth, tone, tone - warmth, 1) + Vector128.Create(0.5f));
        return Vector128.Narrow(Vector128.Narrow(rounded, rounded).AsUInt16(), default).AsUInt32().ToScalar();
    }
}
