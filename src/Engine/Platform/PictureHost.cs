using Microsoft.Xna.Framework.Graphics;

namespace Pao.Engine;

/// <summary>Draws the running world without showing a window. Whoever uses it runs the frames.</summary>
/// <example>
/// using var host = new PictureHost(1280, 720);
/// world.Frame(1 / 60f); host.Draw(); world.EndFrame();
/// Picture picture = host.Take();
/// </example>
public sealed class PictureHost : IDisposable
{
    static HiddenWindow? window;

    readonly RenderTarget2D target;

    public PictureHost(int width = Screen.Width, int height = Screen.Height)
    {
        // There can be only one such window in a process, and it can't be opened again.
        window ??= HiddenWindow.Open();
        target = new RenderTarget2D(
            window.GraphicsDevice, width, height, false, SurfaceFormat.Color, DepthFormat.Depth24Stencil8, 0,
            RenderTargetUsage.PreserveContents);
        Graphics.Open(window.GraphicsDevice);
    }

    /// <summary>Draws what the cameras see.</summary>
    public void Draw()
    {
        Graphics.Painter!.Draw(target);
        // Gives the card's memory of lost textures back.
        window!.GraphicsDevice.Present();
    }

    /// <summary>What was drawn last.</summary>
    public Picture Take()
    {
        var pixels = new byte[target.Width * target.Height * 4];
        target.GetData(pixels);
        return new Picture(target.Width, target.Height, () => pixels);
    }

    public void Dispose()
    {
        target.Dispose();
        Graphics.Close();
    }

    sealed class HiddenWindow : Game
    {
        HiddenWindow() => _ = new GraphicsDeviceManager(this) { SynchronizeWithVerticalRetrace = false };

        public static HiddenWindow Open()
        {
            VirtualScreen.StartIfNeeded();
            var window = new HiddenWindow();
            window.RunOneFrame();
            return window;
        }
    }
}
