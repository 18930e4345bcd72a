using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace Pao.Engine;

/// <summary>
/// The window on a computer: runs the world 60 times a second and draws it. Ask for the first scene before <see cref="Play"/>: it is
/// built while the window opens.
/// </summary>
public sealed class PlayWindow : Game
{
    const int FrameRate = 60;
    const float FrameTime = 1f / FrameRate;

    /// <summary>Left, it looks only a few times a second whether it is back.</summary>
    static readonly TimeSpan Doze = TimeSpan.FromMilliseconds(100);

    readonly World world;
    readonly bool startsFullScreen;
    readonly GraphicsDeviceManager graphics;
    readonly Speaker speaker;
    readonly EndSignals endSignals;
    WindowInput input = null!;
    bool isFrameOpen, isLeft, hasLostFocus;
    int lastDrawn;

    /// <exception cref="CannotStartException">There is no screen.</exception>
    public PlayWindow(World world, string title, bool fullScreen)
    {
        if (!Desktop.IsThere) throw new CannotStartException("There is no screen to play on. Please start the app from the desktop.");
        (this.world, startsFullScreen) = (world, fullScreen);
        endSignals = new EndSignals(world);
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredDepthStencilFormat = DepthFormat.Depth24Stencil8,
            HardwareModeSwitch = false,
        };
        Prefer(Desktop.WindowSize);
        // Painting into textures goes on between drawing the picture's parts: it must not lose them.
        graphics.PreparingDeviceSettings += (_, settings) =>
            settings.GraphicsDeviceInformation.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        Window.AllowUserResizing = true;
        Window.Title = title;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        TargetElapsedTime = TimeSpan.FromSeconds(FrameTime);
        speaker = new Speaker(world.Mixer);
        // Drawings stay sharp when the window is made as large as the display, and are painted and kept in one size only.
        Drawing.Scale = Screen.Fit(DisplaySize).Height / (float)Screen.Height;
        Graphics.IsAvailable = true;
    }

    /// <summary>Asked while nobody plays: whether the player wants to have the window back.</summary>
    public Func<bool>? IsCalled { get; init; }

    /// <summary>Returns when the app has ended and the window is closed.</summary>
    /// <exception cref="CannotStartException">The screen can't be drawn on.</exception>
    public void Play()
    {
        try
        {
            Run();
            Dispose();
        }
        catch (NoSuitableGraphicsDeviceException e)
        {
            endSignals.Dispose(); // Nobody plays who would answer them.
            throw new CannotStartException(
                "This computer can't show the app's pictures yet: its graphics card needs a driver with OpenGL.\n\n"
                + "Updating the computer often brings one. Then start the app again.", e);
        }
    }

    static Point DisplaySize => GraphicsAdapter.DefaultAdapter.CurrentDisplayMode.TitleSafeArea.Size;

    protected override void LoadContent()
    {
        if (startsFullScreen) FillScreen();
        // The first picture after a change of size still has the old one. This one nobody sees: the window isn't shown yet.
        GraphicsDevice.Clear(Color.Black);
        GraphicsDevice.Present();
        Graphics.Open(GraphicsDevice);
        input = new WindowInput(Window);
    }

    /// <summary>Runs several times before a drawing when drawing is slow, so that play keeps its pace.</summary>
    protected override void Update(GameTime time)
    {
        CloseFrame();
        if (world.IsQuitRequested) Exit();
        speaker.Update();
        Leave(hasLostFocus || !WindowSight.IsVisible(Window));
        // Who plays does so by touches. A computer that was left on goes to sleep as always.
        WindowSight.KeepScreenAwake(!isLeft && Platform.Device.KeepAwake);
        if (isLeft)
        {
            if (IsCalled?.Invoke() == true) WindowSight.BringForward(Window);
            // In sight behind another window it still has to repaint what that one uncovers.
            if (!WindowSight.IsVisible(Window)) SuppressDraw();
            return;
        }
        input.Feed();
        world.Frame(FrameTime);
        if (Input.IsPressed(Keys.F11))
            if (graphics.IsFullScreen) graphics.ToggleFullScreen();
            else FillScreen();
        isFrameOpen = true;
    }

    /// <summary>Leaves out pictures that nobody wants.</summary>
    protected override bool BeginDraw()
    {
        if (!isLeft && (Time.Frame - lastDrawn) * Graphics.TargetFrameRate < FrameRate) return false;
        lastDrawn = Time.Frame;
        return base.BeginDraw();
    }

    protected override void Draw(GameTime time)
    {
        world.Input.LookInterval = (float)time.ElapsedGameTime.TotalSeconds; // of all frames since the last one
        Graphics.Painter!.Draw(null);
        CloseFrame();
    }

    /// <summary>Only another window that takes the focus counts: on some screens none ever has it.</summary>
    protected override void OnDeactivated(object sender, EventArgs e)
    {
        hasLostFocus = true;
        base.OnDeactivated(sender, e);
    }

    protected override void OnActivated(object sender, EventArgs e)
    {
        hasLostFocus = false;
        base.OnActivated(sender, e);
    }

    protected override void OnExiting(object sender, ExitingEventArgs e)
    {
        // Nothing that a child has made waits for a device.
        world.Mixer.IsPaused = true;
        world.Quit();
        Deadline.Set();
        speaker.Dispose();
        endSignals.Dispose();
        base.OnExiting(sender, e);
    }

    /// <summary>While nobody plays, time and sounds stand still.</summary>
    void Leave(bool leave)
    {
        if (leave == isLeft) return;
        isLeft = leave;
        InactiveSleepTime = leave ? Doze : TimeSpan.Zero;
        if (leave) IsCalled?.Invoke(); // Whoever called before has found it in front.
        world.Pause(leave);
    }

    /// <summary>Where no window manager enlarges the window, it needs the size before. It gets back the one it has now.</summary>
    void FillScreen()
    {
        Point now = Window.ClientBounds.Size;
        Prefer(DisplaySize);
        graphics.ApplyChanges();
        graphics.ToggleFullScreen();
        Prefer(now);
    }

    void Prefer(Point size) => (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (size.X, size.Y);

    void CloseFrame()
    {
        if (isFrameOpen) world.EndFrame();
        isFrameOpen = false;
    }
}
