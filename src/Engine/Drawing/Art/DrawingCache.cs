namespace Pao.Engine;

/// <summary>Painted drawings on disk, so that painting is done once. Processes and threads may share the folder.</summary>
/// <remarks>Files appear whole, by renaming. Whatever cannot be read counts as not there.</remarks>
sealed class DrawingCache(string folder, long maxBytes = 500_000_000)
{
    static readonly Lock trimming = new();
    bool failed;

    public string Folder { get; } = folder;

    public bool Has(string name) => File.Exists(Path.Combine(Folder, name));

    public byte[]? Read(string name)
    {
        string path = Path.Combine(Folder, name);
        if (!File.Exists(path)) return null;
        try
        {
            byte[] content = PackedFile.Read(path);
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);   // the ones not used for longest go first
            return content;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public void Write(string name, byte[] content)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            string temporary = Path.Combine(Folder, $"{Guid.NewGuid():N}.tmp");
            PackedFile.Write(temporary, content);
            File.Move(temporary, Path.Combine(Folder, name), overwrite: true);
            Trim();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            if (!failed) Log.Warning($"Painted drawings cannot be kept in {Folder}: {e.Message}");
            failed = true;
        }
    }

    void Trim()
    {
        lock (trimming)
        {
            FileInfo[] files = [.. new DirectoryInfo(Folder).EnumerateFiles().Where(file => file.Extension != ".tmp").OrderBy(file => file.LastWriteTimeUtc)];
            long size = files.Sum(file => file.Length);
            foreach (FileInfo file in files)
            {
                if (size <= maxBytes) break;
                size -= file.Length;
                file.Delete();
            }
        }
    }
}
