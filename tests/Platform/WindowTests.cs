using System.Diagnostics;
using System.Text;

namespace Pao.Tests;

/// <summary>Opens the real window, in a process of its own: there can be only one in each.</summary>
public sealed class WindowTests
{
    static Func<nint> getHandle = null!;

    [Fact]
    public void The_window_opens_plays_a_scene_rests_while_it_is_hidden_and_closes_cleanly()
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(WindowTests).Assembly.Location, "window"])
        {
            RedirectStandardOutput = true,
        })!;

        // Awaiting it would move the tests that follow to another thread, and only this one can draw.
        var output = new StringBuilder();
        process.OutputDataReceived += (_, line) => output.AppendLine(line.Data);
        process.BeginOutputReadLine();
        bool hasEnded = process.WaitForExit(TimeSpan.FromSeconds(30));
        if (!hasEnded) process.Kill(entireProcessTree: true);
        process.WaitForExit();

        Assert.True(hasEnded, "It should close when the app asks for it.");
        Assert.Equal(0, process.ExitCode);
        Assert.Matches("(?s)drawn.*rested.*quit", output.ToString());
    }

    internal static void OpenForAMoment()
    {
        VirtualScreen.StartIfNeeded();
        var world = new World(new SceneList().Add<ShortScene>(), loadInBackground: true);
        var window = new PlayWindow(world, "Test", fullScreen: false);
        getHandle = () => window.Window.Handle;
        World.Scenes.Load("Short");
        window.Play();
    }

    sealed class ShortScene : Scene
    {
        public override string Path => "Assets/Short.scena";

        protected override void Build(SceneBuilder scene)
        {
            scene.AddCamera(Color.Lime);
            scene.AddCard(Color.Red);
            scene.Add<Closer>();
        }
    }

    /// <summary>Hides the window for half a second, then closes it.</summary>
    sealed class Closer : Component
    {
        int drawn;

        protected override void OnAfterRender()
        {
            if (Graphics.DrawCalls == 0 || drawn++ > 0) return;
            Console.WriteLine("drawn");
            Call("SDL_HideWindow");
            Task.Delay(500).ContinueWith(_ => Call("SDL_ShowWindow"));
        }

        protected override void OnApplicationPause(bool paused)
        {
            if (paused) drawn = 1;
            else Console.WriteLine(drawn == 1 ? "rested" : "drawn while hidden");
            if (!paused) World.Current.RequestQuit();
        }

        protected override void OnApplicationQuit() => Console.WriteLine("quit");

        static unsafe void Call(string function) => ((delegate* unmanaged[Cdecl]<nint, void>)SdlLibrary.Find(function))(getHandle());
    }
}
