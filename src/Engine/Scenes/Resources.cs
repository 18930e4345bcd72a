namespace Pao.Engine;

/// <summary>Assets and object templates by path, made when first asked for. The app registers them at its start.</summary>
public static class Resources
{
    static readonly SortedDictionary<string, Lazy<EngineObject>> entries = new(StringComparer.Ordinal);

    /// <summary>Templates live here, asleep. Copies of them wake.</summary>
    static readonly Scene templates = new EmptyScene("Templates");

    /// <summary>Registering a path again replaces what was there.</summary>
    public static void Add(string path, Func<EngineObject> make)
    {
        Remove(path);
        entries[path] = new(() => Make(path, make));
    }

    /// <summary>Whoever still holds the asset finds it destroyed.</summary>
    public static void Remove(string path)
    {
        if (entries.TryGetValue(path, out Lazy<EngineObject>? entry) && entry is { IsValueCreated: true, Value: Asset asset })
            asset.IsDestroyed = true;
        entries.Remove(path);
    }

    internal static void Clear()
    {
        foreach (string path in entries.Keys.ToArray()) Remove(path);
    }

    public static T? Load<T>(string path) where T : EngineObject =>
        entries.TryGetValue(path, out Lazy<EngineObject>? entry) ? entry.Value as T : null;

    /// <summary>All of a type below a folder, in the order of their paths.</summary>
    public static T[] LoadAll<T>(string folder) where T : EngineObject =>
        [.. entries.Where(entry => entry.Key.StartsWith(folder + "/", StringComparison.Ordinal))
            .Select(entry => entry.Value.Value).OfType<T>()];

    static EngineObject Make(string path, Func<EngineObject> make)
    {
        using (SceneAssembly.Begin(templates))
        {
            EngineObject made = make();
            if (made is Asset { Name: "" }) made.Name = path[(path.LastIndexOf('/') + 1)..];
            return made;
        }
    }
}
