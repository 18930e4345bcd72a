using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Pao.Engine;

/// <summary>Unpacks what cameras deliver: BMP files for plain pixels, JPEG files for packed ones.</summary>
static class CameraPictures
{
    public static bool Unpack(ReadOnlySpan<byte> file, ref byte[] rgba, out int width, out int height)
    {
        if (file.StartsWith("BM"u8) && BinaryPrimitives.ReadInt16LittleEndian(file[28..]) == 24)
        {
            UnpackBitmap(file, ref rgba, out width, out height);
            return true;
        }
        return Images.TryDecode(file, ref rgba, out width, out height);
    }

    /// <summary>Swaps left and right.</summary>
    public static void Mirror(Span<byte> rgba, int width)
    {
        Span<uint> pixels = MemoryMarshal.Cast<byte, uint>(rgba);
        for (int row = 0; row < pixels.Length; row += width) pixels.Slice(row, width).Reverse();
    }

    /// <summary>By hand, since the usual decoder needs a third of a processor for it.</summary>
    static void UnpackBitmap(ReadOnlySpan<byte> file, ref byte[] rgba, out int width, out int height)
    {
        int start = BinaryPrimitives.ReadInt32LittleEndian(file[10..]);
        int signedHeight = BinaryPrimitives.ReadInt32LittleEndian(file[22..]);
        width = BinaryPrimitives.ReadInt32LittleEndian(file[18..]);
        height = Math.Abs(signedHeight);
        int stride = (width * 3 + 3) & ~3;
        if (rgba.Length != width * height * 4) rgba = new byte[width * height * 4];
        for (int y = 0; y < height; y++)
        {
            // A positive height means that the lowest row comes first.
            var source = file.Slice(start + (signedHeight > 0 ? height - 1 - y : y) * stride, width * 3);
            var target = rgba.AsSpan(y * width * 4, width * 4);
            for (int from = 0, to = 0; to < target.Length; from += 3, to += 4)
            {
                target[to] = source[from + 2];
                target[to + 1] = source[from + 1];
                target[to + 2] = source[from];
                target[to + 3] = 255;
            }
        }
    }
}
