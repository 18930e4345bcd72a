using System.Diagnostics;
using System.Text;
using Microsoft.Xna.Framework.Input;

namespace Pao.Tests;

/// <summary>Opens the real window, in a process of its own: there can be only one in each.</summary>
public sealed class WindowTests
{
    static GameWindow opened = null!;

    [Fact]
    public void The_window_opens_plays_a_scene_rests_while_it_is_hidden_and_closes_cleanly()
    {
        (int exitCode, string output) = Open("by itself");
        Assert.Equal(0, exitCode);
        Assert.Matches("(?s)drawn.*may lock.*rested.*stays awake.*may lock.*quit", output);
    }

    [Fact]
    public void Whoever_leaves_the_full_screen_finds_the_window_as_large_as_before()
    {
        using Process screen = StartScreen("1366x768x24 +extension GLX", out string display);
        string output = Open("by F11", display).Output;
        screen.Kill();
        Assert.Matches("(?s)full screen 1366 x 768.*window 900 x 500", output);
    }

    [Fact]
    public void Logging_out_ends_the_app_as_if_its_window_had_been_closed()
    {
        (int exitCode, string output) = Open("by signal");
        Assert.Equal(0, exitCode);
        Assert.Matches("(?s)drawn.*quit", output);
    }

    [Fact]
    public void Without_a_screen_the_app_says_so_and_ends()
    {
        (int exitCode, string output) = Open("by itself", display: ":none");
        Assert.NotEqual(0, exitCode);
        Assert.Contains("There is no screen", output);
    }

    [Fact]
    public void A_screen_that_goes_leaves_the_app_time_to_save()
    {
        using Process screen = StartScreen("1280x720x24 +extension GLX", out string display);
        Assert.Matches("(?s)drawn.*quit", Open($"with {screen.Id}", display).Output);
    }

    [Theory]
    [InlineData("1024x600x24 +extension GLX", "drawn 1024 x 560 to its edges")] // there is a title bar, too
    [InlineData("3840x2160x24 +extension GLX", "drawn 2560 x 1440 to its edges")]
    [InlineData("1280x1024x24 +extension GLX", "painted for 720")] // above and below the picture it is black
    [InlineData("1720x720x24 +extension GLX", "painted for 720")]
    [InlineData("1366x768x24 -extension GLX", "its graphics card needs a driver")]
    public void The_window_suits_the_screen_and_where_nothing_can_be_drawn_the_app_says_so(string size, string expected)
    {
        using Process screen = StartScreen(size, out string display);
        string output = Open("by itself", display).Output;
        screen.Kill();
        Assert.Contains(expected, output);
    }

    /// <param name="size">And what it can do.</param>
    internal static Process StartScreen(string size, out string display)
    {
        var screen = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -nolisten tcp -screen 0 " + size)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        display = ":" + screen.StandardOutput.ReadLine();
        return screen;
    }

    /// <summary>Lets it see that display only, and no Wayland desktop, which is found even where nothing names it.</summary>
    internal static void Show(ProcessStartInfo app, string display) =>
        (app.Environment["DISPLAY"], app.Environment["WAYLAND_DISPLAY"]) = (display, "none");

    /// <param name="display">Null is the usual one, or one in memory.</param>
    static (int ExitCode, string Output) Open(string ending, string? display = null)
    {
        var start = new ProcessStartInfo("dotnet", ["exec", typeof(WindowTests).Assembly.Location, "window", ending])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        if (display is not null) Show(start, display);
        using var process = Process.Start(start)!;

        // Awaiting it would move the tests that follow to another thread, and only this one can draw.
        var output = new StringBuilder();
        process.OutputDataReceived += Note;
        process.ErrorDataReceived += Note;
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
        bool hasEnded = process.WaitForExit(TimeSpan.FromSeconds(30));
        if (!hasEnded) process.Kill(entireProcessTree: true);
        process.WaitForExit();
        Assert.True(hasEnded, $"It should end: {output}");
        return (process.ExitCode, output.ToString());

        void Note(object sender, DataReceivedEventArgs line)
        {
            lock (output) output.AppendLine(line.Data);
        }
    }

    internal static void OpenForAMoment(string ending)
    {
        VirtualScreen.StartIfNeeded();
        var world = new World(new SceneList().Add(() => new ShortScene(ending)), loadInBackground: true);
        var window = new PlayWindow(world, "Test", fullScreen: false);
        opened = window.Window;
        World.Scenes.Load("Short");
        window.Play();
    }

    sealed class ShortScene(string ending) : Scene
    {
        public override string Path => "Assets/Short.scena";

        protected override void Build(SceneBuilder scene)
        {
            scene.AddCamera(Color.Lime);
            scene.AddCard(Color.Red);
            if (ending == "by itself") scene.Add<Closer>();
            else if (ending == "by F11") scene.Add<Resizer>();
            else scene.Add(new LoggedOut { ended = ending == "by signal" ? $"{Environment.ProcessId}" : ending.Split(' ')[^1] });
        }
    }

    /// <summary>Hides the window for half a second, then closes it.</summary>
    sealed class Closer : Component
    {
        int drawn;

        protected override void OnAfterRender()
        {
            if (Graphics.DrawCalls == 0 || drawn++ > 0) return;
            Picture picture = Screen.Take();
            bool isWhole = picture.Cut(new Rectangle(picture.Width - 1, 0, 1, picture.Height)).Pixels.Chunk(4).All(p => p[1] == 255);
            Console.WriteLine($"drawn {opened.ClientBounds.Width} x {opened.ClientBounds.Height}{(isWhole ? " to its edges" : "")}");
            Console.WriteLine($"painted for {Drawing.Scale * Screen.Height:0}");
            Call("SDL_HideWindow");
        }

        protected override void OnApplicationPause(bool paused)
        {
            if (paused)
            {
                drawn = 1;
                Console.WriteLine(MayLock() ? "may lock" : "keeps awake");
                Task.Delay(500).ContinueWith(_ => Call("SDL_ShowWindow"));
                return;
            }
            Console.WriteLine(drawn == 1 ? "rested" : "drawn while hidden");
            StartRoutine(LookOn());
        }

        /// <summary>As during a story, and after it.</summary>
        IEnumerator<Wait> LookOn()
        {
            Platform.StayAwake(this);
            yield return Wait.Seconds(0.1f);
            Console.WriteLine(MayLock() ? "locks" : "stays awake");
            Platform.LetSleep(this);
            yield return Wait.Seconds(0.1f);
            Console.WriteLine(MayLock() ? "may lock" : "keeps awake");
            World.Current.RequestQuit();
        }

        protected override void OnApplicationQuit() => Console.WriteLine("quit");

        static unsafe bool MayLock() => ((delegate* unmanaged[Cdecl]<int>)SdlLibrary.Find("SDL_IsScreenSaverEnabled"))() != 0;

        static unsafe void Call(string function) => ((delegate* unmanaged[Cdecl]<nint, void>)SdlLibrary.Find(function))(opened.Handle);
    }

    /// <summary>Gives the window another size, then fills the screen and comes back.</summary>
    sealed class Resizer : Component
    {
        protected override void Start() => StartRoutine(Run());

        static unsafe void Resize(int width, int height) =>
            ((delegate* unmanaged[Cdecl]<nint, int, int, void>)SdlLibrary.Find("SDL_SetWindowSize"))(opened.Handle, width, height);

        static IEnumerator<Wait> Run()
        {
            Resize(900, 500);
            yield return Wait.Seconds(0.5f);
            foreach (string what in (string[])["full screen", "window"])
            {
                Input.Push(Keys.F11, isDown: true);
                yield return Wait.Frame;
                Input.Push(Keys.F11, isDown: false);
                yield return Wait.Seconds(0.5f);
                Console.WriteLine($"{what} {opened.ClientBounds.Width} x {opened.ClientBounds.Height}");
            }
            World.Current.RequestQuit();
        }
    }

    /// <summary>The system ends the app, or its screen, as soon as it is seen.</summary>
    sealed class LoggedOut : Component
    {
        /// <summary>The process that is told to end.</summary>
        public required string ended;

        bool isAsked;

        protected override void OnAfterRender()
        {
            if (Graphics.DrawCalls == 0 || isAsked) return;
            isAsked = true;
            Console.WriteLine("drawn");
            Process.Start("kill", ["-TERM", ended]);
        }

        protected override void OnApplicationQuit() => Console.WriteLine("quit");
    }
}
