using System.Globalization;

namespace Pao.Shell.Pictures;

/// <summary>The drawings that a child has kept or left in the middle: files in the data folder, which any place may show.</summary>
/// <example><code>
/// foreach (FileInfo drawing in SavedDrawings.List().Take(SavedDrawings.Limit))
///     if (PictureKeeper.Load(drawing.FullName) is { } picture) frames[i++].Picture = new Texture(picture);
/// </code></example>
public static class SavedDrawings
{
    public const string Prefix = "PAO-teckning";

    /// <summary>So many finished ones are kept for good, and as many others. While a child goes on drawing there can be more.</summary>
    public const int Limit = 6;

    const string Unfinished = "-unfinished";

    /// <summary>The newest first. Those that <see cref="PictureKeeper"/> has still to write begin, and may have no file yet.</summary>
    public static FileInfo[] List(string prefix = Prefix, string ending = ".jpg")
    {
        string start = DataFolder.File(prefix);
        return [.. PictureKeeper.Unwritten.Select(path => new FileInfo(path))
            .UnionBy(AllFiles().OrderByDescending(file => file.LastWriteTimeUtc), file => file.FullName)
            .Where(file => file.FullName.StartsWith(start, StringComparison.Ordinal))
            .Where(file => file.Name.EndsWith(ending, StringComparison.Ordinal))];
    }

    /// <summary>None while the folder is out of reach.</summary>
    static FileInfo[] AllFiles()
    {
        try
        {
            return new DirectoryInfo(DataFolder.Path).GetFiles();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There are no drawings to be found: {e.Message}");
            return [];
        }
    }

    /// <summary>Whether the child has left it in the middle.</summary>
    public static bool IsUnfinished(FileInfo drawing) => drawing.Name.Contains(Unfinished, StringComparison.Ordinal);

    /// <summary>For a drawing that is begun or finished now; without ending.</summary>
    public static string NewName(bool isFinished, string prefix = Prefix) =>
        string.Create(CultureInfo.InvariantCulture, $"{prefix}{(isFinished ? "" : Unfinished)}-{DateTime.Now:yyyyMMdd-hhmmssffff}");
}
