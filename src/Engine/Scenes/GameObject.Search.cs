namespace Pao.Engine;

public sealed partial class GameObject
{
    /// <summary>A child by name, or a descendant by path: "lid/handle". Inactive ones are found too.</summary>
    public GameObject? Find(string path)
    {
        GameObject? found = this;
        foreach (string name in path.Split('/'))
        {
            found = found.children.Find(child => child.Name == name);
            if (found is null) return null;
        }
        return found;
    }

    /// <summary>The same, starting anywhere below the object.</summary>
    public GameObject? FindAnywhere(string path) =>
        SelfAndDescendants().Select(o => o.Find(path)).FirstOrDefault(found => found is not null);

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
    public IEnumerable<GameObject> SelfAndDescendants()
    {
        yield return this;
        foreach (GameObject child in children)
            foreach (GameObject descendant in child.SelfAndDescendants())
                yield return descendant;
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
}
