using System.Diagnostics.CodeAnalysis;
using Mox.Kaprio.Collections;

namespace Mox.Kaprio.Papyrus;

/// <summary>The object templates below resources folders, by name.</summary>
public sealed class PapyrusLibrary : AssetoSingleton<PapyrusLibrary>
{
    readonly KaprioDictionary<string, Shelf> bookShelves = [];
    readonly List<string> shelvesToUnload = [];

    public sealed class Shelf : KaprioDictionary<string, GameObject>;

    /// <summary>Loads a shelf, or loads it anew.</summary>
    public void AddShelf(string resourcesPath)
    {
        shelvesToUnload.Remove(resourcesPath);
        var shelf = new Shelf();
        foreach (GameObject template in Resources.LoadAll<GameObject>(resourcesPath)) shelf[template.Name] = template;
        bookShelves[resourcesPath] = shelf;
    }

    /// <summary>Notes that a shelf is no longer needed. It stays until it is removed.</summary>
    public void ForgetShelf(string resourcesPath)
    {
        if (!shelvesToUnload.Contains(resourcesPath)) shelvesToUnload.Add(resourcesPath);
    }

    public void RemoveShelf(string resourcesPath) => bookShelves.Remove(resourcesPath);

    public bool TakeCopy(string resourcesPath, string prefabName, GameObject parent, [NotNullWhen(true)] out GameObject? instance)
    {
        instance = GetShelf(resourcesPath, out Shelf? shelf) && shelf.TryGetValue(prefabName, out GameObject? template)
            ? template.Copy(parent)
            : null;
        return instance is not null;
    }

    public bool GetShelf(string shelfName, [NotNullWhen(true)] out Shelf? outShelf) => bookShelves.TryGetValue(shelfName, out outShelf);
}
