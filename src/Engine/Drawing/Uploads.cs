using System.Collections.Concurrent;
using System.Diagnostics;

namespace Pao.Engine;

/// <summary>Textures on their way to the graphics card, a part of them in each frame, so that none has to wait for a large one.</summary>
static class Uploads
{
    const double MillisecondsAFrame = 4;

    static readonly ConcurrentQueue<(Texture Texture, PixelBlocks? Pixels)> waiting = [];

    /// <summary>The one that is partly there. Peeking instead would make the queue hold on to the pixels of many.</summary>
    static (Texture Texture, PixelBlocks? Pixels)? current;

    static int restingFrames;
    static volatile Task preparing = Task.CompletedTask;

    /// <summary>Whoever waits for one picture after the other asks for the next a frame later.</summary>
    public static bool AreDone => Graphics.Device is null || AreIdle && restingFrames > 1;

    public static bool HasSeveral => waiting.Count > 1 || current is not null && !waiting.IsEmpty;

    public static bool AreIdle => current is null && waiting.IsEmpty && preparing.IsCompleted;

    /// <summary>Reads pictures beside play that will be added.</summary>
    public static Task<T> Prepare<T>(Func<T> read) => Follow(Task.Run(read));

    public static Task Prepare(Action read) => Follow(Task.Run(read));

    static T Follow<T>(T task) where T : Task
    {
        preparing = Task.WhenAll(preparing, task);
        restingFrames = 0;   // It may end before anybody looks.
        return task;
    }

    /// <summary>From any thread.</summary>
    public static void Add(Texture texture, PixelBlocks? pixels) => waiting.Enqueue((texture, pixels));

    public static void Continue()
    {
        restingFrames = AreIdle ? restingFrames + 1 : 0;
        if (Graphics.Device is not { } device)
        {
            if (!waiting.IsEmpty) waiting.Clear();
            current = null;
            return;
        }
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalMilliseconds < MillisecondsAFrame)
        {
            if (current is null && waiting.TryDequeue(out var next)) current = next;
            if (current is not var (texture, pixels)) return;
            if (!texture.UploadSome(device, pixels)) continue;
            pixels?.Dispose();
            current = null;
        }
    }
}
