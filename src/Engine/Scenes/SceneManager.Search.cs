/*
 * Searches the object trees of the loaded scenes in the order of loading, and the persistent scene
 * last. Searches for one object stop at the first root that yields a match, so that order decides
 * between equals. Searches for many go through all roots and gather what fits.
 */
namespace Pao.Engine;

/// <summary>Searches see active objects only, unless told otherwise.</summary>
public sealed partial class SceneManager
{
    /// <summary>By name ("lamp"), name and path below it ("lamp/bulb"), or path from a root ("/Room/lamp").</summary>
    public GameObject? Find(string path)
    {
        bool fromRoot = path.StartsWith('/');
        // Cuts at the first slash only: "lamp/bulb/wire" gives "lamp" and "bulb/wire", while
        // "lamp" alone passes null as the rest.
        string[] parts = path.Trim('/').Split('/', 2);
        foreach (GameObject root in Roots())
            if (root.FindActive(parts[0], parts.ElementAtOrDefault(1), isDeep: !fromRoot) is { } found)
                return found;
        return null;
    }

    public GameObject? FindTagged(string tag)
    {
        foreach (GameObject root in Roots())
            if (root.FindTagged(tag) is { } found)
                return found;
        return null;
    }

    public GameObject[] FindAllTagged(string tag) => [.. ActiveObjects().Where(o => o.Tag == tag)];

    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (GameObject root in Roots())
            if (root.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    public List<T> FindAll<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (GameObject root in Roots()) root.Collect(found, includeInactive);
        return found;
    }

    /// <summary>
    /// Evaluated lazily over the live lists, so loading or freeing a scene in the middle of a walk
    /// would make the enumeration throw.
    /// </summary>
    internal IEnumerable<GameObject> Roots() => loaded.Append(Persistent).SelectMany(scene => scene.Roots);

    IEnumerable<GameObject> ActiveObjects() =>
        Roots().SelectMany(root => root.SelfAndDescendants()).Where(o => o.IsActiveInHierarchy);
}
