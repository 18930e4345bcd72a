namespace Pao.Engine;

public sealed partial class GameObject
{
    /// <summary>
    /// Copies the object with all below it, named "X(Clone)", to a place in the world or else the same local place. References and
    /// bindings within the tree lead to the copies. It wakes within the call, if it is active.
    /// </summary>
    public GameObject Copy(GameObject? under = null, Vector3? at = null)
    {
        GameObject copy;
        using (SceneAssembly.Begin(under?.Scene ?? SceneAssembly.Scene ?? World.Scenes.Active))
        {
            var copies = new CopyMap();
            copy = CopyTree(under, copies);
            CopyComponents(copy, copies);
            copy.Name += "(Clone)";
            if (at is { } place) copy.Position = place;
        }
        if (!SceneAssembly.IsRunning && under is not { IsAsleep: true }) Lifecycle.WakeTree(copy);
        return copy;
    }

    GameObject CopyTree(GameObject? under, CopyMap copies)
    {
        // The copy may come to hang under its original.
        GameObject[] present = [.. children];
        var copy = new GameObject(Name, under)
        {
            Tag = Tag,
            Layer = Layer,
            localPosition = localPosition,
            localRotation = localRotation,
            localScale = localScale,
        };
        Pose?.CopyRest(copy);
        copies.Add(this, copy);
        foreach (Component component in components)
        {
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            copies.Add(component, twin);
            copy.Attach(twin);
        }
        foreach (GameObject child in present) child.CopyTree(copy, copies);
        copy.IsActive = isActive;
        return copy;
    }

    void CopyComponents(GameObject copy, CopyMap copies)
    {
        for (int i = 0; i < components.Count; i++) copies.CopyFields(components[i], copy.components[i]);
        for (int i = 0; i < copy.children.Count; i++) children[i].CopyComponents(copy.children[i], copies);
    }
}
