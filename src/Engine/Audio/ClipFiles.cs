/*
 * Maps each path to one weakly held clip, which callers share until it is collected and the next
 * request opens it anew.
 */
using System.Collections.Concurrent;

namespace Pao.Engine;

/// <summary>Keeps each sound file in memory once, for as long as somebody uses it.</summary>
static class ClipFiles
{
    static readonly ConcurrentDictionary<string, WeakReference<Clip>> loaded = new();

    public static Clip Load(string file)
    {
        string path = AppFiles.PathOf(file);
        var entry = loaded.GetOrAdd(path, static _ => new(null!));
        // Threads that want the same path get the same entry, so one opens the clip while the
        // others wait.
        lock (entry)
        {
            if (!entry.TryGetTarget(out var clip)) entry.SetTarget(clip = Open(path));
            return clip;
        }
    }

    static Clip Open(string path)
    {
        if (File.Exists(path)) return Clip.Unread(path);
        string source = AppFiles.SourceOf(path);
        Log.Error($"There is no sound {source}. With a recipe or a line for it, this makes it: "
            + $"dotnet run --project tools/Sounds -- make {Path.ChangeExtension(source["src/".Length..], null)}");
        // Kept like a real clip, so the error isn't logged again while someone holds it.
        return new Clip(Mixer.Rate / 10, name: Path.GetFileNameWithoutExtension(path));
    }
}
