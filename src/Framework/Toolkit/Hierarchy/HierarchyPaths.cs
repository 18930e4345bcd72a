using System.Globalization;

namespace Mox.Kaprio;

/// <summary>
/// Paths name an object by the chain that leads to it, each with its place among its siblings: "Canvas!0/Panel!3/Button".
/// </summary>
public static partial class GameObjectUtils
{
    public const char HIERARCHY_PATH_SEPARATOR = '/';
    public const char HIERARCHY_SIBLING_INDEX_SEPARATOR = '!';

    /// <summary>Puts the object and its ancestors before a path.</summary>
    /// <param name="keepSearchingCondition">The chain begins with the first object for which it answers false.</param>
    public static void GetHierarchyPath(GameObject transform, ref string path, Func<GameObject, bool>? keepSearchingCondition = null)
    {
        for (GameObject? o = transform; o is not null; o = keepSearchingCondition?.Invoke(o) == false ? null : o.Parent)
            path = string.IsNullOrEmpty(path)
                ? o.Name
                : $"{o.Name}{HIERARCHY_SIBLING_INDEX_SEPARATOR}{o.SiblingIndex}{HIERARCHY_PATH_SEPARATOR}{path}";
    }

    /// <summary>The object that a path names, starting with the root itself.</summary>
    public static GameObject? GetGameObjectWithHierarchyPath(GameObject root, string path)
    {
        string[] elements = path.Split(HIERARCHY_PATH_SEPARATOR);
        SeparateHierarchyPath(elements[0], out string rootName, out int rootIndex);
        if (rootName != root.Name || rootIndex != -1 && rootIndex != root.SiblingIndex)
            return Fail($"Could not get hierarchy path objects {path} || {elements[0]}");

        GameObject current = root;
        foreach (string element in elements.Skip(1))
        {
            SeparateHierarchyPath(element, out string name, out int index);
            if (index >= current.Children.Count) return Fail("Paths do not match! illegal sibling index for " + path);
            GameObject? next = index < 0 ? current.Find(name) : current.Children[index];
            if (next is null || next.Name != name) return Fail("Paths do not match! for " + path);
            current = next;
        }
        return current;

        static GameObject? Fail(string error)
        {
            LogUtils.LogError(error);
            return null;
        }
    }

    /// <summary>Hangs an object beside the one that the path names.</summary>
    public static void PlaceGOInPath(GameObject parent, string path, GameObject inHierarchy)
    {
        int end = path.LastIndexOf(HIERARCHY_PATH_SEPARATOR);
        if (end < 0) return;
        if (GetGameObjectWithHierarchyPath(parent, path[..end]) is { } place) inHierarchy.SetParent(place, keepWorldPlace: false);
        else LogUtils.LogError($"Could not place {path} || {inHierarchy.Name}");
    }

    /// <summary>The index is -1 where there is none.</summary>
    public static void SeparateHierarchyPath(string pathElement, out string goName, out int siblingIndex)
    {
        string[] parts = pathElement.Split(HIERARCHY_SIBLING_INDEX_SEPARATOR);
        goName = parts[0];
        siblingIndex = -1;
        if (parts.Length == 2 && !int.TryParse(parts[1], CultureInfo.InvariantCulture, out siblingIndex))
            LogUtils.LogError("Could not parse sibling index from " + parts[1]);
    }
}
