namespace Pao.Engine;

/// <summary>Painted drawings on disk, so that painting is done once. Processes and threads may share the folder.</summary>
/// <remarks>Files appear whole, by renaming, and may be gone at any moment. Whatever cannot be read counts as not there.</remarks>
/// <param name="maxBytes">Enough for two palettes of some hundred scenes on the largest display.</param>
sealed class DrawingCache(string folder, long maxBytes = 2_000_000_000)
{
    const string Unfinished = ".tmp";

    static readonly TimeSpan LongestWrite = TimeSpan.FromMinutes(10);
    static readonly Lock trimming = new();
    bool failed;

    public string Folder { get; } = folder;

    public bool Has(string name) => File.Exists(PathOf(name));

    public byte[]? Read(string name) => Read(name, PackedFile.Read);

    /// <summary>What was written in blocks of this length: see <see cref="PackedFile.ReadBlocks"/>.</summary>
    public byte[][]? ReadBlocks(string name, int length, int blockLength) =>
        Read(name, path => PackedFile.ReadBlocks(path, length, blockLength));

    T? Read<T>(string name, Func<string, T> read) where T : class
    {
        if (!Has(name)) return null;
        try
        {
            T content = read(PathOf(name));
            Try(() => File.SetLastWriteTimeUtc(PathOf(name), DateTime.UtcNow));   // the ones not used for longest go first
            return content;
        }
        catch (Exception)
        {
            return null;
        }
    }

    public void Write(string name, byte[] content, int blockLength = BlockMemory.BlockLength)
    {
        string temporary = PathOf(Guid.NewGuid().ToString("N") + Unfinished);
        try
        {
            Directory.CreateDirectory(Folder);
            PackedFile.Write(temporary, content, blockLength);
            File.Move(temporary, PathOf(name), overwrite: true);
        }
        catch (Exception e) when (IsOfFiles(e))
        {
            Try(() => File.Delete(temporary));
            if (!failed) Log.Warning($"Painted drawings cannot be kept in {Folder}: {e.Message}");
            failed = true;
        }
        lock (trimming) Try(Trim);
    }

    void Trim()
    {
        FileInfo[] files = [.. new DirectoryInfo(Folder).EnumerateFiles().OrderBy(file => file.LastWriteTimeUtc)];
        // A program that was ended while it wrote leaves its file behind.
        foreach (FileInfo file in files.Where(file =>
            file.Extension == Unfinished && DateTime.UtcNow - file.LastWriteTimeUtc > LongestWrite))
            file.Delete();

        FileInfo[] finished = [.. files.Where(file => file.Extension != Unfinished)];
        long size = finished.Sum(file => file.Length);
        foreach (FileInfo file in finished)
        {
            if (size <= maxBytes) break;
            size -= file.Length;
            file.Delete();
        }
    }

    string PathOf(string name) => Path.Combine(Folder, name);

    /// <summary>For what the next one can do as well, when another program is at the same file.</summary>
    static void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (IsOfFiles(e)) { }
    }

    static bool IsOfFiles(Exception e) => e is IOException or UnauthorizedAccessException;
}
