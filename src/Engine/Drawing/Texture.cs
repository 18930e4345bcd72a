using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Pixels that can be drawn. They go to the graphics card when they are first needed there; any thread may make one.</summary>
public class Texture
{
    static readonly ConditionalWeakTable<Picture, WeakReference<Texture>> shared = [];

    readonly Picture? picture;
    byte[]? pixels;
    Texture2D? onCard;
    int uploadedRows;

    public Texture(Picture picture) : this(picture.Width, picture.Height) => this.picture = picture;

    /// <summary>Transparent until it is given pixels.</summary>
    public Texture(int width, int height) => (Width, Height) = (width, height);

    ~Texture()
    {
        if (onCard is not null && picture is null) GC.RemoveMemoryPressure(Bytes);
    }

    public static Texture White { get; } = Plain(255, 255, 255, 255);

    public int Width { get; }

    public int Height { get; }

    /// <summary>Beyond its edges it goes on from the start, instead of with its last pixels.</summary>
    public bool Repeats { get; set; }

    /// <summary>
    /// Stays calm where it is drawn much smaller than it is, as on ground that leads to the horizon. Set it before it is drawn.
    /// </summary>
    public bool IsSeenFromAfar { get; init; }

    /// <summary>What is drawn in its place.</summary>
    internal virtual Texture Shown => this;

    long Bytes => Width * Height * 4L;

    /// <summary>The one texture of a picture that many things may show.</summary>
    internal static Texture Of(Picture picture)
    {
        lock (shared)
        {
            if (shared.TryGetValue(picture, out WeakReference<Texture>? known) && known.TryGetTarget(out Texture? texture)) return texture;
            texture = new Texture(picture);
            shared.AddOrUpdate(picture, new WeakReference<Texture>(texture));
            return texture;
        }
    }

    /// <summary>Replaces all pixels: rows from the top, red, green, blue, alpha, colours multiplied by alpha.</summary>
    public void SetPixels(ReadOnlySpan<byte> rgba)
    {
        pixels ??= new byte[Bytes];
        rgba.CopyTo(pixels);
        uploadedRows = 0;
    }

    /// <summary>For moving pictures: the same texture with new pixels, or a new one when there is none of that size.</summary>
    internal static Texture Filled(Texture? texture, Point size, ReadOnlySpan<byte> rgba)
    {
        if (texture?.Width != size.X || texture.Height != size.Y) texture = new Texture(size.X, size.Y);
        texture.SetPixels(rgba);
        return texture;
    }

    /// <summary>The pixels as they are now, in the form of <see cref="SetPixels"/>.</summary>
    public virtual byte[] GetPixels() => pixels is not null ? [.. pixels] : picture is not null ? [.. picture.Pixels] : new byte[Bytes];

    /// <summary>A copy of what is on it now, to keep or to save.</summary>
    public Picture Take()
    {
        byte[] pixels = GetPixels();
        return new Picture(Width, Height, () => pixels);
    }

    /// <summary>Those of a part of it, measured from the upper left.</summary>
    public byte[] GetPixels(Rectangle part) =>
        new Picture(Width, Height, () => pixels ?? picture?.Pixels ?? GetPixels()).Cut(part).Pixels;

    internal virtual Texture2D OnCard(GraphicsDevice device)
    {
        if (IsOnCard) return onCard!;
        using PixelBlocks? all = ForCard();
        while (!UploadSome(device, all)) { }
        return onCard!;
    }

    internal bool IsOnCard => uploadedRows == Height;

    /// <summary>Reads the pixels and lets them go to the card over the next frames. For a loading thread.</summary>
    internal virtual void GetReady()
    {
        if (!IsOnCard) Uploads.Add(this, ForCard());
    }

    /// <summary>Gives the card's memory back. A picture comes again when it is drawn, or by <see cref="GetReady"/>.</summary>
    internal void GiveBack()
    {
        if (picture is null || onCard is null) return;
        if (IsSeenFromAfar) onCard.Dispose();
        else CardMemory.GiveBack(onCard);
        onCard = null;
        uploadedRows = 0;
    }

    /// <summary>Brings the next part to the card, so that a large picture needn't stop a frame. True when all is there.</summary>
    /// <param name="all">Null leaves it transparent.</param>
    internal bool UploadSome(GraphicsDevice device, PixelBlocks? all)
    {
        if (IsOnCard) return true;
        if (onCard is null)
        {
            onCard = IsSeenFromAfar
                ? new Texture2D(device, Width, Height, mipmap: true, SurfaceFormat.Color)
                : CardMemory.Take(device, Width, Height);
            // The collector sees only a small object, and would let photos pile up. Drawings are given back, or go with their scene.
            if (picture is null) GC.AddMemoryPressure(Bytes);
        }
        if (all is null) uploadedRows = Height;
        else
        {
            (byte[] part, int start, int rows) = all.From(uploadedRows);
            onCard.SetData(0, new Rectangle(0, uploadedRows, Width, rows), part, start, rows * Width * 4);
            uploadedRows += rows;
        }
        if (IsOnCard && IsSeenFromAfar) UploadSmallCopies(onCard);
        return IsOnCard;
    }

    PixelBlocks? ForCard() => pixels is not null ? PixelBlocks.Of(pixels, Width, Height) : picture?.ForCard();

    void UploadSmallCopies(Texture2D onCard)
    {
        int level = 0;
        foreach ((int width, int height, byte[] smaller) in Mipmaps.Of(Width, Height, pixels ?? picture!.Pixels))
            onCard.SetData(++level, new Rectangle(0, 0, width, height), smaller, 0, smaller.Length);
    }

    static Texture Plain(params ReadOnlySpan<byte> pixel)
    {
        var texture = new Texture(1, 1);
        texture.SetPixels(pixel);
        return texture;
    }
}
