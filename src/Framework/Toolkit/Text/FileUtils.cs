namespace Mox.Kaprio;

public static class FileUtils
{
    /// <summary>Copies a folder with all below it. False when there is none.</summary>
    public static bool CopyDirectory(string from, string to, bool overrideExisting = true)
    {
        if (!Directory.Exists(from)) return false;
        if (!overrideExisting)
        {
            if (Directory.Exists(to)) LogUtils.LogWarning($"Copying to existing directory {to}, directory already exists.");
            else if (File.Exists(to)) LogUtils.LogError($"Can't copy over file {to}, file already exists.");
        }

        Directory.CreateDirectory(to);
        foreach (string folder in Directory.GetDirectories(from, "*", SearchOption.AllDirectories))
            Directory.CreateDirectory(Path.Combine(to, Path.GetRelativePath(from, folder)));
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
            File.Copy(file, Path.Combine(to, Path.GetRelativePath(from, file)), overrideExisting);
        return true;
    }
}

public static class PathUtils
{
    public static string Combine(params string[] strings) => Path.GetFullPath(Path.Combine(strings));

    public static string GetFullPathWithoutExtension(string path) =>
        Path.Combine(Path.GetDirectoryName(path) ?? "", Path.GetFileNameWithoutExtension(path));
}
