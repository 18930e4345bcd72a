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

    readonly RenderTexture target;

    public PictureHost(int width = Screen.Width, int height = Screen.Height)
    {
        // There can be only one such window in a process, and it can't be opened again.
        window ??= HiddenWindow.Open();
        target = new RenderTexture(width, height);
        Graphics.Open(window.GraphicsDevice);
    }

    /// <summary>Draws what the cameras see.</summary>
    public void Draw()
    {
        Graphics.Painter!.Draw(target.Target(window!.GraphicsDevice));
        // Gives the card's memory of lost textures back.
        window.GraphicsDevice.Present();
    }

    /// <summary>What was drawn last.</summary>
    public Picture Take() => target.Take();

    public void Dispose()
    {
        target.Release();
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
