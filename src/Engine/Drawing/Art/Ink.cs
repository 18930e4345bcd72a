using SkiaSharp;

namespace Pao.Engine;

/// <summary>Where a piece is painted at all, in cells: what lies under a finger isn't always what has the box there.</summary>
sealed class Ink(int columns, int rows, byte[] bits)
{
    /// <summary>Glows and shadows are seen through.</summary>
    public const byte Solid = 128;

    public int Columns => columns;
    public int Rows => rows;
    public byte[] Bits => bits;

    /// <summary>From the small copy of a piece, and its part of it.</summary>
    public static Ink Of(SKBitmap small, SKRectI part)
    {
        int columns = part.Width, rows = part.Height;
        var bits = new byte[(columns * rows + 7) / 8];
        ReadOnlySpan<byte> alpha = small.GetPixelSpan();
        for (int y = 0; y < rows; y++)
            for (int x = 0; x < columns; x++)
                if (alpha[(part.Top + y) * small.RowBytes + part.Left + x] >= Solid)
                {
                    int cell = y * columns + x;
                    bits[cell / 8] |= (byte)(1 << cell % 8);
                }
        return new(columns, rows, bits);
    }

    /// <param name="x">0 to 1, from the left; y from above.</param>
    /// <remarks>Or right beside it: nobody hits an outline.</remarks>
    public bool IsAt(float x, float y)
    {
        int column = (int)(x * columns), row = (int)(y * rows);
        for (int r = Math.Max(0, row - 1); r <= Math.Min(rows - 1, row + 1); r++)
            for (int c = Math.Max(0, column - 1); c <= Math.Min(columns - 1, column + 1); c++)
                if ((bits[(r * columns + c) / 8] >> (r * columns + c) % 8 & 1) != 0)
                    return true;
        return false;
    }

    public override bool Equals(object? other) => other is Ink ink && ink.Columns == columns && ink.Bits.AsSpan().SequenceEqual(bits);

    public override int GetHashCode() => HashCode.Combine(columns, rows);
}
