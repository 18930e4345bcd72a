using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>A texture that can be painted on, by code or by a camera. What was painted stays. Without a window nothing happens.</summary>
/// <example>
/// sheet.Paint(painter => painter.Quad(brush, new RectF(x - 20, y - 20, 40, 40), RectF.Whole, Matrix.Identity, Color.White, tinted));
/// </example>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    static readonly Painter painter = new();

    /// <summary>
    /// What the collector found. Only the thread that draws may dispose of it, and the collector must not wait for that one.
    /// </summary>
    static readonly ConcurrentQueue<RenderTarget2D> forgotten = [];

    RenderTarget2D? target;

    ~RenderTexture()
    {
        if (target is not null) forgotten.Enqueue(target);
    }

    /// <summary>Keeps the smallest parts of colours, for what builds up or fades slowly.</summary>
    public bool IsPrecise { get; init; }

    /// <summary>Fills it evenly, at first with nothing.</summary>
    public void Clear(Color color = default)
    {
        if (Graphics.Device is not { } device) return;
        device.SetRenderTarget(Target(device));
        device.Clear(Color.FromNonPremultiplied(color.R, color.G, color.B, color.A));
        device.SetRenderTarget(null);
    }

    /// <summary>Paints on it. One unit is one pixel, counted from the lower left.</summary>
    public void Paint(Action<Painter> paint)
    {
        if (Graphics.Device is not { } device) return;
        device.SetRenderTarget(Target(device));
        painter.Begin(device, Matrix.CreateOrthographicOffCenter(0, Width, 0, Height, -1, 1), hasDepth: false);
        paint(painter);
        painter.End();
        device.SetRenderTarget(null);
    }

    /// <summary>Paints a texture over it, stretched.</summary>
    /// <param name="source">The part of the texture, 0 to 1 from its upper left; all of it unless given.</param>
    /// <param name="to">In pixels from the lower left; everywhere unless given.</param>
    public void Blit(Texture texture, RectF? source = null, RectF? to = null, Material? material = null) => Paint(painter =>
        painter.Quad(texture, to ?? new RectF(0, 0, Width, Height), source ?? RectF.Whole, Matrix.Identity, Color.White, material));

    /// <summary>Slow: it waits until the card has finished.</summary>
    public override byte[] GetPixels()
    {
        var pixels = new byte[Width * Height * 4];
        if (!IsPrecise)
        {
            target?.GetData(pixels);
            return pixels;
        }
        var precise = new Vector4[Width * Height];
        target?.GetData(precise);
        Span<Color> colors = MemoryMarshal.Cast<byte, Color>(pixels.AsSpan());
        for (int i = 0; i < precise.Length; i++) colors[i] = new Color(precise[i]);
        return pixels;
    }

    /// <summary>Gives the memory back at once. It can be used again, and is empty then.</summary>
    public void Release()
    {
        target?.Dispose();
        target = null;
    }

    internal static void DisposeForgotten()
    {
        while (forgotten.TryDequeue(out RenderTarget2D? target)) target.Dispose();
    }

    internal override Texture2D OnCard(GraphicsDevice device) => Target(device);

    internal RenderTarget2D Target(GraphicsDevice device)
    {
        if (target is not null) return target;
        target = new RenderTarget2D(
            device, Width, Height, false, IsPrecise ? SurfaceFormat.Vector4 : SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0,
            RenderTargetUsage.PreserveContents);
        GC.SuppressFinalize(target);
        // A new one holds whatever the card's memory held.
        target.SetData(new byte[Width * Height * (IsPrecise ? 16 : 4)]);
        return target;
    }
}
