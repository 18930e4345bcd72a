namespace Mox.Kaprio;

/// <summary>The address of one asset: its path.</summary>
public sealed class AssetLocation(string assetPath)
{
    public string Path => assetPath;

    public string AssetLocatorString => assetPath;

    /// <summary>The file's name without folders and extension.</summary>
    public string Name => assetPath[(assetPath.LastIndexOf('/') + 1)..assetPath.LastIndexOf('.')];
}

/// <summary>A reference to one scene, loaded or not.</summary>
public sealed class SceneReference(string path)
{
    readonly AssetLocation _assetLocation = new(path);

    public SceneReference() : this("") { }

    public string Path => _assetLocation.Path;

    public string AssetLocatorString => _assetLocation.AssetLocatorString;

    public string Name => _assetLocation.Name;

    public bool IsValid => !string.IsNullOrEmpty(Path);

    /// <summary>The loaded scene, or none.</summary>
    public static explicit operator Scene?(SceneReference reference) => World.Scenes.Get(reference.Path);
}

/// <summary>A reference to one object template.</summary>
public sealed class PrefabReference(GameObject prefab)
{
    public static implicit operator GameObject(PrefabReference reference) => reference.Prefab;

    GameObject Prefab => prefab;
}

/// <summary>A reference to a folder of resources.</summary>
public sealed class ResourcesDirectoryReference(string directoryPath)
{
    public string Path => directoryPath;
}
