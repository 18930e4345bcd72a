using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Pixels that can be drawn. They go to the graphics card when they are first needed there; any thread may make one.</summary>
public class Texture
{
    readonly Picture? picture;
    byte[]? pixels;
    Texture2D? onCard;
    bool isStale = true;

    public Texture(Picture picture) : this(picture.Width, picture.Height) => this.picture = picture;

    /// <summary>Transparent until it is given pixels.</summary>
    public Texture(int width, int height) => (Width, Height) = (width, height);

    ~Texture()
    {
        if (onCard is not null) GC.RemoveMemoryPressure(Bytes);
    }

    public static Texture White { get; } = Plain(255, 255, 255, 255);

    public int Width { get; }

    public int Height { get; }

    /// <summary>Beyond its edges it goes on from the start, instead of with its last pixels.</summary>
    public bool Repeats { get; set; }

    long Bytes => Width * Height * 4L;

    /// <summary>Replaces all pixels: rows from the top, red, green, blue, alpha, colours multiplied by alpha.</summary>
    public void SetPixels(ReadOnlySpan<byte> rgba)
    {
        pixels ??= new byte[Bytes];
        rgba.CopyTo(pixels);
        isStale = true;
    }

    /// <summary>The pixels as they are now, in the form of <see cref="SetPixels"/>.</summary>
    public virtual byte[] GetPixels() => pixels is not null ? [.. pixels] : picture is not null ? [.. picture.Pixels] : new byte[Bytes];

    internal virtual Texture2D OnCard(GraphicsDevice device)
    {
        if (!isStale) return onCard!;
        if (onCard is null)
        {
            onCard = new Texture2D(device, Width, Height);
            // The collector sees only a small object, and would let pictures pile up.
            GC.AddMemoryPressure(Bytes);
        }
        if ((pixels ?? picture?.Pixels) is { } current) onCard.SetData(current);
        picture?.Release();
        isStale = false;
        return onCard;
    }

    static Texture Plain(params ReadOnlySpan<byte> pixel)
    {
        var texture = new Texture(1, 1);
        texture.SetPixels(pixel);
        return texture;
    }
}
