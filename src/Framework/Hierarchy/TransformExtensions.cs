namespace Mox.Kaprio;

/// <summary>Walks over an object's children and rearranges them.</summary>
public static partial class TransformExtensions
{
    /// <summary>They are out of the hierarchy at once and destroyed at the end of the frame.</summary>
    public static void ClearChildren(this GameObject transform)
    {
        while (transform.Children.Count > 0)
        {
            GameObject child = transform.Children[0];
            // What slept in here must not wake outside, only to die.
            if (!transform.IsActiveInHierarchy) child.IsActive = false;
            child.SetParent(null);
            child.Destroy();
        }
    }

    public static void ForEachChildren(this GameObject transform, Action<int, GameObject> action) =>
        transform.ForEachChildren((index, child) =>
        {
            action(index, child);
            return false;
        });

    /// <summary>Stops after the first child for which the action answers true.</summary>
    public static void ForEachChildren(this GameObject transform, Func<int, GameObject, bool> action)
    {
        int count = transform.Children.Count;
        for (int i = 0; i < count; i++)
            if (action(i, transform.Children[i]))
                return;
    }

    /// <summary>Children come before their parents.</summary>
    public static void ForEachChildrenRecursive(this GameObject transform, Action<GameObject> action) =>
        transform.ForEachChildren((_, child) =>
        {
            child.ForEachChildrenRecursive(action);
            action(child);
        });

    /// <summary>They keep their order and their places in the world.</summary>
    public static void ReparentChildren(this GameObject transform, GameObject newParent)
    {
        foreach (GameObject child in transform.Children.ToArray()) child.SetParent(newParent);
    }

    /// <summary>The first component of the type on each descendant, the deepest before their parents.</summary>
    /// <param name="seekInto">Whether to search below a child, by the child and its depth.</param>
    /// <param name="maxDepth">1 searches the direct children only.</param>
    public static List<T> GetSeekComponentsInChildren<T>(
        this GameObject transform, Func<GameObject, int, bool>? seekInto = null, int depth = 1, int maxDepth = 999) where T : class
    {
        var found = new List<T>();
        transform.ForEachChildren((_, child) =>
        {
            int childDepth = depth + 1;
            if (childDepth <= maxDepth && child.Children.Count > 0 && seekInto?.Invoke(child, childDepth) != false)
                found.AddRange(child.GetSeekComponentsInChildren<T>(seekInto, childDepth, maxDepth));
            if (child.Get<T>() is { } component) found.Add(component);
        });
        return found;
    }

    public static void SetGlobalScale(this GameObject transform, Vector3 scale) => transform.LossyScale = scale;
}
