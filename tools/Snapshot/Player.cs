using System.Diagnostics;
using Pao.Play;

namespace Pao.Tools;

/// <summary>Runs a scene frame by frame, as fast as it goes, and draws it.</summary>
sealed class Player : IDisposable
{
    public const float FrameTime = 1 / 60f;

    /// <summary>Frames from one picture that nobody sees to the next: a scene may freeze what was drawn last.</summary>
    const int Glimpse = 15;

    readonly World world;
    readonly PictureHost host;

    public Player(SceneList scenes, string scene, int level, Point window)
    {
        Drawing.Scale = Math.Min(window.X / (float)Screen.Width, window.Y / (float)Screen.Height);
        host = new PictureHost(window.X, window.Y);
        world = new World(scenes);
        SceneOpenTime = Open(scene, level);
        FirstFrameTime = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
    }

    /// <summary>What was opened last.</summary>
    public string Scene { get; private set; } = "";

    public int Level { get; private set; }

    /// <summary>Seconds from the start of the process to its first picture.</summary>
    public double FirstFrameTime { get; }

    /// <summary>Seconds from asking for the scene to its first picture.</summary>
    public double SceneOpenTime { get; }

    /// <summary>Milliseconds that the last frame took without its drawing.</summary>
    public double UpdateTime { get; private set; }

    /// <summary>Milliseconds of the slowest frame, and of the slowest picture, since they were last set to 0.</summary>
    public double SlowestUpdate { get; set; }

    public double SlowestPicture { get; set; }

    /// <summary>Each frame, to learn what that costs. Time passes much faster when only what somebody looks at is drawn.</summary>
    public bool IsDrawing { get; set; }

    public double Open(string scene, int level = 0)
    {
        Misspelling.CheckScene(scene);
        (Scene, Level) = (scene, level);
        var watch = Stopwatch.StartNew();
        AppStart.Open(scene, level);
        Frame();
        host.Draw();
        return watch.Elapsed.TotalSeconds;
    }

    public void Frame()
    {
        long start = Stopwatch.GetTimestamp();
        world.Frame(FrameTime);
        TimeSpan before = Stopwatch.GetElapsedTime(start);
        start = Stopwatch.GetTimestamp();
        if (IsDrawing || Time.Frame % Glimpse == 0) host.Draw();
        SlowestPicture = Math.Max(SlowestPicture, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        start = Stopwatch.GetTimestamp();
        world.EndFrame();
        UpdateTime = (before + Stopwatch.GetElapsedTime(start)).TotalMilliseconds;
        SlowestUpdate = Math.Max(SlowestUpdate, UpdateTime);
    }

    public void Wait(float seconds)
    {
        for (float time = 0; time < seconds - FrameTime / 2; time += FrameTime) Frame();
    }

    public Picture Take()
    {
        host.Draw();
        return host.Take();
    }

    public void Save(string file)
    {
        File.WriteAllBytes(file, Images.ToPng(Take()));
        Console.WriteLine($"Wrote {file}");
    }

    public void Dispose()
    {
        world.Quit();
        host.Dispose();
    }
}
