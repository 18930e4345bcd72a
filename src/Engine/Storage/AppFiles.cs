namespace Pao.Engine;

/// <summary>The drawings, sounds and other files that come with the program. They lie in folders as in its code.</summary>
public static class AppFiles
{
    /// <summary><c>AppFiles.PathOf("Goos", "Frame", "film.svg")</c></summary>
    public static string PathOf(params ReadOnlySpan<string> parts) => Path.Combine([AppContext.BaseDirectory, .. parts]);

    /// <summary>Where whoever misses a file has to put it. One that is not the app's own stays where it is.</summary>
    public static string SourceOf(string file)
    {
        string path = Path.GetRelativePath(AppContext.BaseDirectory, PathOf(file));
        return path.StartsWith("..") || Path.IsPathRooted(path) ? file : Path.Combine("src", path).Replace('\\', '/');
    }
}
