namespace Pao.Engine;

/// <summary>A rectangle of pixels, made or read from disk when they are asked for. Any thread may ask.</summary>
public sealed class Picture(int width, int height, Func<byte[]> read)
{
    readonly Lock gate = new();

    // Kept only as long as somebody works with them: on the card they need no second place.
    readonly WeakReference<byte[]> recent = new(null!);

    readonly Func<PixelBlocks>? readForCard;

    internal Picture(int width, int height, Func<byte[]> read, Func<PixelBlocks> readForCard) : this(width, height, read) =>
        this.readForCard = readForCard;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>Red, green, blue and alpha of each pixel, row by row from the top; colours are multiplied by alpha.</summary>
    public byte[] Pixels
    {
        get
        {
            lock (gate)
            {
                if (!recent.TryGetTarget(out byte[]? pixels)) recent.SetTarget(pixels = read());
                return pixels;
            }
        }
    }

    internal PixelBlocks ForCard() => readForCard?.Invoke() ?? PixelBlocks.Of(Pixels, Width, Height);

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
