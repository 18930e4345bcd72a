using System.Globalization;

namespace Pao.Shell.Pictures;

/// <summary>The drawings that a child has kept or left in the middle: files in the data folder, which any place may show.</summary>
/// <example><code>
/// foreach (FileInfo drawing in SavedDrawings.List().Take(SavedDrawings.Limit)) frames[i++].Picture =
/// Texture2DUtils.Create(drawing.FullName);
/// </code></example>
public static class SavedDrawings
{
    public const string Prefix = "PAO-teckning";

    /// <summary>So many finished ones are kept for good, and as many others. While a child goes on drawing there can be more.</summary>
    public const int Limit = 6;

    const string Unfinished = "-unfinished";

    /// <summary>The newest first.</summary>
    public static FileInfo[] List(string prefix = Prefix, string ending = ".jpg") =>
        [.. new DirectoryInfo(DataFolder.Path).GetFiles()
            .Where(file => file.Name.StartsWith(prefix, StringComparison.Ordinal) && file.Name.EndsWith(ending, StringComparison.Ordinal))
            .OrderByDescending(file => file.LastWriteTimeUtc)];

    /// <summary>Whether the child has left it in the middle.</summary>
    public static bool IsUnfinished(FileInfo drawing) => drawing.Name.Contains(Unfinished, StringComparison.Ordinal);

    /// <summary>For a drawing that is begun or finished now; without ending.</summary>
    public static string NewName(bool isFinished, string prefix = Prefix) =>
        string.Create(CultureInfo.InvariantCulture, $"{prefix}{(isFinished ? "" : Unfinished)}-{DateTime.Now:yyyyMMdd-hhmmssffff}");
}
