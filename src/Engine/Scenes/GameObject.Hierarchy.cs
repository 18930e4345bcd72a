namespace Pao.Engine;

public sealed partial class GameObject
{
    readonly List<GameObject> children = [];
    GameObject? parent;
    Scene? scene;
    int hierarchyIndex;

    /// <summary>The scene of its root.</summary>
    public Scene Scene => Root.scene!;

    public GameObject Root => parent is null ? this : parent.Root;

    public IReadOnlyList<GameObject> Children => children;

    /// <summary>The same, to be walked without garbage.</summary>
    internal List<GameObject> ChildList => children;

    /// <summary>Setting it keeps the place in the world; <see cref="SetParent"/> can keep the local one.</summary>
    public GameObject? Parent
    {
        get => parent;
        set => SetParent(value);
    }

    /// <summary>Its place among its siblings: later ones are drawn in front.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            List<GameObject> siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            NoteHierarchyChange();
        }
    }

    List<GameObject> Siblings => parent is null ? scene!.RootList : parent.children;

    /// <summary>Hangs it under another object, whose scene it joins; null makes it a root of its present scene.</summary>
    public void SetParent(GameObject? newParent, bool keepWorldPlace = true)
    {
        if (newParent == null) newParent = null; // One that is gone holds nothing.
        if (ReferenceEquals(newParent, parent)) return;
        if (newParent is not null && newParent.IsWithin(this))
            throw new InvalidOperationException($"{PathInScene} cannot hang under its own descendant {newParent.PathInScene}.");
        (Vector3 position, Quaternion rotation, Vector3 scale) = (Position, Rotation, LossyScale);
        Scene present = Scene;

        Siblings.Remove(this);
        NoteHierarchyChange();
        parent = newParent;
        if (newParent is null)
        {
            scene = present;
            present.RootList.Add(this);
        }
        else
        {
            scene = null;
            newParent.children.Add(this);
            NoteHierarchyChange();
        }

        MarkMoved();
        if (keepWorldPlace) PlaceInWorld(position, rotation, scale);
        Lifecycle.RefreshActive(this);
    }

    /// <summary>Keeps this root object alive when its scene goes.</summary>
    public void SurviveLoads() => MoveTo(World.Scenes.Persistent);

    /// <summary>Its place when all objects are counted, parents first. Draws later ones in front.</summary>
    internal int HierarchyIndex
    {
        get
        {
            World.Current.CountHierarchy();
            return hierarchyIndex;
        }
        set => hierarchyIndex = value;
    }

    public bool IsWithin(GameObject ancestor)
    {
        for (GameObject? o = this; o is not null; o = o.parent)
            if (ReferenceEquals(o, ancestor))
                return true;
        return false;
    }

    internal void MoveTo(Scene target)
    {
        if (parent is not null) SetParent(null);
        scene!.RootList.Remove(this);
        scene = target;
        target.RootList.Add(this);
    }

    internal void LeaveParent()
    {
        Siblings.Remove(this);
        NoteHierarchyChange();
    }

    void NoteHierarchyChange()
    {
        if (!IsAsleep) World.Current.HierarchyVersion++;
    }
}
