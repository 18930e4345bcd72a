namespace Mox.Kaprio.Papyrus;

/// <summary>Where snapshots lie.</summary>
public static class PapyrusVault
{
    public static string LibrarySerializationPath => DataFolder.File("Papyrus");

    public static string GetLibrarySerializationPath(string? filename) => Path.Join(LibrarySerializationPath, filename);

    public static bool Exists(string? filename) => File.Exists(GetLibrarySerializationPath(filename));
}
