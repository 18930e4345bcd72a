namespace Pao.Engine;

/// <summary>A rectangle of pixels, made or read from disk when they are first asked for. Any thread may ask.</summary>
public sealed class Picture(int width, int height, Func<byte[]> read)
{
    readonly Lock gate = new();
    byte[]? pixels;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Red, green, blue and alpha of each pixel, row by row from the top; colours are multiplied by alpha.</summary>
    public byte[] Pixels
    {
        get
        {
            lock (gate) return pixels ??= read();
        }
    }

    /// <summary>Gives the memory back, once the pixels are in a texture. They come again when asked for.</summary>
    public void Release()
    {
        lock (gate) pixels = null;
    }

    /// <summary>A part of this picture as one of its own.</summary>
    public Picture Cut(Rectangle part) => new(part.Width, part.Height, () =>
    {
        byte[] source = Pixels, cut = new byte[part.Width * part.Height * 4];
        for (int y = 0; y < part.Height; y++)
            source.AsSpan(((part.Y + y) * Width + part.X) * 4, part.Width * 4).CopyTo(cut.AsSpan(y * part.Width * 4));
        return cut;
    });

    /// <summary>A copy for a small place: halved as often as its shorter side stays at least so long.</summary>
    public Picture Shrunk(int side)
    {
        var small = (Width, Height, Pixels);
        foreach ((int Width, int Height, byte[] Pixels) half in Mipmaps.Of(Width, Height, Pixels))
        {
            if (Math.Min(half.Width, half.Height) < side) break;
            small = half;
        }
        return new Picture(small.Width, small.Height, () => small.Pixels);
    }
}
