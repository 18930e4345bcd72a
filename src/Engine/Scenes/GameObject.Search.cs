namespace Pao.Engine;

public sealed partial class GameObject
{
    /// <summary>A child by name, or a descendant by path: "lid/handle". Inactive ones are found too.</summary>
    public GameObject? Find(string path)
    {
        GameObject found = this;
        foreach (Range name in path.AsSpan().Split('/'))
        {
            if (found.FindChild(path.AsSpan(name)) is not { } next) return null;
            found = next;
        }
        return found;
    }

    /// <summary>The same, starting anywhere below the object.</summary>
    public GameObject? FindAnywhere(string path)
    {
        if (Find(path) is { } near) return near;
        foreach (GameObject child in children)
            if (child.FindAnywhere(path) is { } found)
                return found;
        return null;
    }

    /// <summary>The nearest component of this type on the object or its ancestors.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (GameObject? o = this; o is not null; o = o.parent)
            if (o.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first component of this type on the object or its descendants.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActiveInHierarchy) return null;
        if (Get<T>() is { } own) return own;
        foreach (GameObject child in children)
            if (child.GetInChildren<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All components of this type on the object and its descendants, in the order of the hierarchy.</summary>
    public List<T> GetAllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>The object and all its descendants, parents first.</summary>
    public IReadOnlyList<GameObject> SelfAndDescendants()
    {
        var all = new List<GameObject>();
        Add(this);
        return all;

        void Add(GameObject o)
        {
            all.Add(o);
            foreach (GameObject child in o.children) Add(child);
        }
    }

    /// <summary>The first active one of this name, or the first with something active at the end of this path below it.</summary>
    internal GameObject? FindActive(string name, string? path, bool isDeep)
    {
        if (!IsActiveInHierarchy) return null;
        if (Name == name && (path is null ? this : Find(path)) is { IsActiveInHierarchy: true } found) return found;
        if (!isDeep) return null;
        foreach (GameObject child in children)
            if (child.FindActive(name, path, isDeep) is { } below)
                return below;
        return null;
    }

    /// <summary>The first active one with this tag, without garbage: it is asked for in the middle of games.</summary>
    internal GameObject? FindTagged(string tag)
    {
        if (!IsActiveInHierarchy) return null;
        if (Tag == tag) return this;
        foreach (GameObject child in children)
            if (child.FindTagged(tag) is { } found)
                return found;
        return null;
    }

    internal void Collect<T>(List<T> found, bool includeInactive) where T : class
    {
        if (!includeInactive && !IsActiveInHierarchy) return;
        foreach (Component component in components)
            if (component is T match)
                found.Add(match);
        foreach (GameObject child in children)
            child.Collect(found, includeInactive);
    }

    GameObject? FindChild(ReadOnlySpan<char> name)
    {
        foreach (GameObject child in children)
            if (name.SequenceEqual(child.Name))
                return child;
        return null;
    }
}
