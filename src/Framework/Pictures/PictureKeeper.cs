using System.Collections.Concurrent;

namespace Mox.Kaprio;

/// <summary>
/// Writes pictures. What finds no room on the disk is held until there is some, whatever scene follows. Whoever looks for pictures finds
/// those that are held, too.
/// </summary>
public sealed class PictureKeeper : Component
{
    const float Pause = 5;

    /// <summary>By their paths: of each file only the newest picture counts. To make a file of it takes a while.</summary>
    static readonly ConcurrentDictionary<string, (Lazy<byte[]> File, int Number)> unwritten = [];

    static int lastNumber;

    static readonly Lock oneAtATime = new();

    /// <summary>The files that are still to be written, the newest first.</summary>
    /// <remarks>ToArray takes them all at one moment, while others are being written; sorting the dictionary itself wouldn't.</remarks>
    public static string[] Unwritten => [.. unwritten.ToArray().OrderByDescending(one => one.Value.Number).Select(one => one.Key)];

    /// <summary>Takes a picture that is to be written beside play.</summary>
    public static void Hold(string path, Func<byte[]> makeFile)
    {
        var file = new Lazy<byte[]>(makeFile, LazyThreadSafetyMode.PublicationOnly); // what fails is tried anew
        unwritten[path] = (file, Interlocked.Increment(ref lastNumber));
    }

    /// <summary>What the file holds, or will hold once it is written.</summary>
    public static byte[] Read(string path) => unwritten.TryGetValue(path, out var picture) ? picture.File.Value : File.ReadAllBytes(path);

    /// <summary>The same as a picture. Null, and an error in the log, when there is none.</summary>
    public static Picture? Load(string path) =>
        unwritten.TryGetValue(path, out var picture) ? Images.Decode(picture.File.Value) : Images.Load(path);

    /// <summary>Writes the picture that is held for this file. It fails as files do, and holds on to the picture then.</summary>
    public static void Write(string path)
    {
        if (!unwritten.TryGetValue(path, out var picture)) return;
        byte[] file = picture.File.Value;
        lock (oneAtATime)
        {
            if (unwritten.GetValueOrDefault(path) != picture) return;
            DateTime newest = NewestBeside(path);
            ImageDataHandler.WriteAllBytesWrapper(path, file);
            // A computer that has forgotten the time would put it before all others.
            if (File.GetLastWriteTimeUtc(path) <= newest) File.SetLastWriteTimeUtc(path, newest.AddSeconds(1));
            unwritten.TryRemove(KeyValuePair.Create(path, picture));
        }
    }

    /// <summary>Lets go of what is held for this file, even if it is just being written, and then changes the file.</summary>
    public static void Drop(string path, Action then)
    {
        unwritten.TryRemove(path, out _);
        lock (oneAtATime) then();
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

    static bool WriteAll()
    {
        foreach (string path in Unwritten.Reverse())
            try
            {
                Write(path);
            }
            catch (Exception)
            {
                // It was reported the first time, and the others may go well.
            }
        return unwritten.IsEmpty;
    }

    static DateTime NewestBeside(string path) =>
        new DirectoryInfo(Path.GetDirectoryName(path)!).EnumerateFiles("*" + Path.GetExtension(path))
            .Select(file => file.LastWriteTimeUtc).DefaultIfEmpty().Max();
}
