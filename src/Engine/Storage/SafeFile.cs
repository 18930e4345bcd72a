using System.Globalization;

namespace Pao.Engine;

/// <summary>Writes that a crash can't leave half done, and damaged files kept for a grown-up to look at.</summary>
public static class SafeFile
{
    public const string UnfinishedEnding = ".new";

    const string EarlierEnding = ".before";

    /// <summary>Replaces the file whole: whoever reads it finds the old content or the new, never a part.</summary>
    /// <param name="keepsEarlier">Whether the old content stays, at <see cref="EarlierOf"/>, in case that the new is damaged later.</param>
    public static void Write(string path, ReadOnlySpan<byte> content, bool keepsEarlier = false)
    {
        var unfinished = path + UnfinishedEnding;
        try
        {
            using (var file = File.Create(unfinished))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            if (keepsEarlier && File.Exists(path)) File.Replace(unfinished, path, EarlierOf(path));
            else File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished);
            throw;
        }
    }

    /// <summary>Makes a folder in one that is there: what is out of reach for a moment, as on a stick, gets no empty twin.</summary>
    public static void MakeFolder(string path)
    {
        if (!Directory.Exists(Path.GetDirectoryName(path))) throw new DirectoryNotFoundException($"There is no place for {path}");
        Directory.CreateDirectory(path);
    }

    public static string EarlierOf(string path) => path + EarlierEnding;

    /// <summary>Renames a damaged file or folder, so that nothing overwrites it, and returns its new path.</summary>
    public static string SetAside(string path)
    {
        var aside = NameAside(path);
        Directory.Move(path, aside);
        return aside;
    }

    public static string NameAside(string path) =>
        $"{path}.damaged-{DateTime.Now.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture)}";
}
