namespace Pao.Tools;

/// <summary>Lets the scene run for ten seconds and prints what it costs, a line for each figure.</summary>
static class Measurement
{
    const int Frames = 600, WarmUp = 120;

    public static void Print(Player player)
    {
        // As in the app: no frame waits for a sound to be read.
        Sound.Mixer.IsLive = true;
        player.IsDrawing = true;
        for (int i = 0; i < WarmUp; i++) player.Frame();
        var times = new double[Frames];
        int drawCalls = 0;
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            player.Frame();
            times[i] = player.UpdateTime;
            drawCalls = Math.Max(drawCalls, Graphics.DrawCalls);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;
        Array.Sort(times);

        Line("first_frame_s", player.FirstFrameTime);
        Line("scene_open_s", player.SceneOpenTime);
        Line("update_ms_median", times[Frames / 2]);
        Line("update_ms_p99", times[Frames * 99 / 100]);
        Line("draw_calls", drawCalls);
        Line("allocated_bytes_per_frame", allocated / Frames);
        Line("memory_mb", Environment.WorkingSet / (1024 * 1024));
    }

    static void Line(string name, double value) => Console.WriteLine(FormattableString.Invariant($"{name}: {Math.Round(value, 3)}"));
}
