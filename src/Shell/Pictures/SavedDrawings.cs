using System.Globalization;

namespace Pao.Shell.Pictures;

/// <summary>The drawings that a child has kept: files in the data folder, which any place may show.</summary>
/// <example><code>
/// foreach (FileInfo drawing in SavedDrawings.List().Take(SavedDrawings.Limit)) frames[i++].Picture =
/// Texture2DUtils.Create(drawing.FullName);
/// </code></example>
public static class SavedDrawings
{
    public const string Prefix = "PAO-teckning";

    /// <summary>So many are kept for good. While a child goes on drawing there can be more.</summary>
    public const int Limit = 6;

    /// <summary>Those that are finished, the newest first.</summary>
    public static FileInfo[] List(string prefix = Prefix, string ending = ".jpg") =>
        [.. new DirectoryInfo(DataFolder.Path).GetFiles()
            .Where(file => file.Name.StartsWith(prefix, StringComparison.Ordinal) && file.Name.EndsWith(ending, StringComparison.Ordinal))
            .Where(file => file.Name != UnfinishedName(prefix) + ending)
            .OrderByDescending(file => file.LastWriteTimeUtc)];

    /// <summary>The one that a child has left in the middle.</summary>
    public static FileInfo? Unfinished(string prefix = Prefix, string ending = ".jpg") =>
        new FileInfo(DataFolder.File(UnfinishedName(prefix) + ending)) is { Exists: true } file ? file : null;

    /// <summary>Always the same: only the latest one is kept.</summary>
    public static string UnfinishedName(string prefix = Prefix) => prefix + "-unfinished";

    /// <summary>For a drawing that is finished now; without ending.</summary>
    public static string NewName(string prefix = Prefix) =>
        string.Create(CultureInfo.InvariantCulture, $"{prefix}-{DateTime.Now:yyyyMMdd-hhmmssffff}");
}
