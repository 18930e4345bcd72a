using System.Collections.Concurrent;

namespace Pao.Engine;

/// <summary>Keeps each sound file in memory once, for as long as somebody uses it.</summary>
static class ClipFiles
{
    static readonly ConcurrentDictionary<string, WeakReference<Clip>> loaded = new();

    public static Clip Load(string file)
    {
        string path = Path.Combine(AppContext.BaseDirectory, file);
        var entry = loaded.GetOrAdd(path, static _ => new(null!));
        lock (entry) // two scenes that want the same file: the second waits for the first
        {
            if (entry.TryGetTarget(out var clip)) return clip;
            clip = Read(path);
            entry.SetTarget(clip);
            return clip;
        }
    }

    static Clip Read(string path)
    {
        try
        {
            using var stream = File.OpenRead(path);
            return Clip.Load(stream, path);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Sound {path} can't be read: {problem.Message}");
            return new Clip(Mixer.Rate / 10, name: Path.GetFileNameWithoutExtension(path));
        }
    }
}
