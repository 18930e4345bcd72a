using System.Collections.Concurrent;

namespace Mox.Kaprio;

/// <summary>Writes pictures. What finds no room on the disk is held until there is some, whatever scene follows.</summary>
sealed class PictureKeeper : Component
{
    const float Pause = 5;

    /// <summary>By their paths: of each file only the newest picture counts.</summary>
    static readonly ConcurrentDictionary<string, byte[]> unwritten = [];

    static readonly Lock oneAtATime = new();

    /// <summary>From any thread. It fails as files do, and holds on to the picture then.</summary>
    public static void Write(string path, byte[] picture)
    {
        unwritten[path] = picture;
        WriteNewest(path);
    }

    /// <summary>To be called after a failure.</summary>
    public static void TryAgainLater()
    {
        if (World.Scenes.Find<PictureKeeper>() is not null) return;
        var keeper = new GameObject("unwritten pictures");
        keeper.SurviveLoads();
        keeper.Add<PictureKeeper>();
    }

    public void TryAgain() => Background.Run(WriteAll, areWritten =>
    {
        if (areWritten && this != null) GameObject.Destroy();
    });

    protected override void Start() => CallRepeatedly(nameof(TryAgain), Pause, Pause);

    protected override void OnApplicationQuit() => TryAgain();

    static void WriteNewest(string path)
    {
        lock (oneAtATime)
        {
            if (!unwritten.TryGetValue(path, out byte[]? picture)) return;
            DateTime newest = NewestBeside(path);
            ImageDataHandler.WriteAllBytesWrapper(path, picture);
            // A computer that has forgotten the time would put it before all others.
            if (File.GetLastWriteTimeUtc(path) <= newest) File.SetLastWriteTimeUtc(path, newest.AddSeconds(1));
            unwritten.TryRemove(KeyValuePair.Create(path, picture));
        }
    }

    static bool WriteAll()
    {
        foreach (string path in unwritten.Keys)
            try
            {
                WriteNewest(path);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                // It was reported the first time.
            }
        return unwritten.IsEmpty;
    }

    static DateTime NewestBeside(string path) =>
        new DirectoryInfo(Path.GetDirectoryName(path)!).EnumerateFiles("*" + Path.GetExtension(path))
            .Select(file => file.LastWriteTimeUtc).DefaultIfEmpty().Max();
}
