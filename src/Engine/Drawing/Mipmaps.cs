namespace Pao.Engine;

/// <summary>Smaller copies of a picture, each half as large, for surfaces that lead far away.</summary>
static class Mipmaps
{
    /// <summary>The copies from the first half down to one pixel, with their sizes.</summary>
    public static IEnumerable<(int Width, int Height, byte[] Pixels)> Of(int width, int height, byte[] pixels)
    {
        while (width > 1 || height > 1)
        {
            (int nextWidth, int nextHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            pixels = Halve(pixels, width, height, nextWidth, nextHeight);
            (width, height) = (nextWidth, nextHeight);
            yield return (width, height, pixels);
        }
    }

    static byte[] Halve(byte[] from, int width, int height, int nextWidth, int nextHeight)
    {
        var half = new byte[nextWidth * nextHeight * 4];
        for (int y = 0; y < nextHeight; y++)
            for (int x = 0; x < nextWidth; x++)
            {
                int left = x * 2, right = Math.Min(left + 1, width - 1), top = y * 2, bottom = Math.Min(top + 1, height - 1);
                for (int channel = 0; channel < 4; channel++)
                    half[(y * nextWidth + x) * 4 + channel] = (byte)
                        ((At(left, top, channel) + At(right, top, channel) + At(left, bottom, channel) + At(right, bottom, channel) + 2)
                            / 4);
            }
        return half;

        int At(int column, int row, int channel) => from[(row * width + column) * 4 + channel];
    }
}
