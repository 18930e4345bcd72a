namespace Pao.Tools.Sounds;

static class SourceFiles
{
    /// <summary>Files of the project's sources, without what builds have copied.</summary>
    public static IEnumerable<string> Find(string root, string pattern) =>
        Directory.EnumerateFiles(Path.Combine(root, "src"), pattern, SearchOption.AllDirectories)
            .Where(file => !file.Split(Path.DirectorySeparatorChar).Any(part => part is "bin" or "obj"))
            .Order(StringComparer.Ordinal);
}
