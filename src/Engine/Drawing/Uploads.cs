using System.Collections.Concurrent;
using System.Diagnostics;

namespace Pao.Engine;

/// <summary>Textures on their way to the graphics card, a part of them in each frame, so that none has to wait for a large one.</summary>
static class Uploads
{
    const double MillisecondsAFrame = 4;

    static readonly ConcurrentQueue<Texture> waiting = [];

    public static bool AreDone => waiting.IsEmpty;

    /// <summary>From any thread.</summary>
    public static void Add(Texture texture) => waiting.Enqueue(texture);

    public static void Continue()
    {
        if (waiting.IsEmpty) return;
        if (Graphics.Device is not { } device)
        {
            waiting.Clear();
            return;
        }
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < MillisecondsAFrame && waiting.TryPeek(out Texture? next))
            if (next.UploadSome(device))
                waiting.TryDequeue(out _);
    }
}
