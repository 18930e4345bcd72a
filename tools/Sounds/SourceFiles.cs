/*
 * Finds source files below the project's folder, in ordinal order so that the language of the
 * machine doesn't change it.
 */
namespace Pao.Tools.Sounds;

static class SourceFiles
{
    /// <summary>The project's folder.</summary>
    public static string Root { get; } = FindRoot();

    /// <summary>Files of the project's sources, without what builds have copied.</summary>
    public static IEnumerable<string> Find(string pattern) =>
        Directory.EnumerateFiles(Path.Combine(Root, "src"), pattern, SearchOption.AllDirectories)
            .Where(file => !file.Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"))
            .Order(StringComparer.Ordinal);

    static string FindRoot()
    {
        // Climbs from the current folder until one holds Pao.slnx. Above the topmost folder
        // GetDirectoryName gives null, which ends the loop and leads to the exception.
        string? folder = Environment.CurrentDirectory;
        while (folder != null && !File.Exists(Path.Combine(folder, "Pao.slnx"))) folder = Path.GetDirectoryName(folder);
        return folder ?? throw new DirectoryNotFoundException("Run this from within the project's folder");
    }
}
