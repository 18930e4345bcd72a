namespace Pao.Engine;

/// <summary>The drawings, sounds and other files that come with the program. They lie in folders as in its code.</summary>
public static class AppFiles
{
    /// <summary><c>AppFiles.PathOf("Goos", "Frame", "film.svg")</c></summary>
    public static string PathOf(params ReadOnlySpan<string> parts) => Path.Combine([AppContext.BaseDirectory, .. parts]);

    /// <summary>Where whoever misses a file has to put it.</summary>
    public static string SourceOf(string file) =>
        Path.Combine("src", Path.GetRelativePath(AppContext.BaseDirectory, PathOf(file))).Replace('\\', '/');
}
