namespace Pao.Engine;

/// <summary>Decides when a component wakes, starts, sleeps and dies.</summary>
static class Lifecycle
{
    public static void WakeAll(Scene scene) => WakeTrees(scene.RootList.ToArray());

    public static void WakeTree(GameObject root) => WakeTrees(root);

    /// <summary>Wakes a component, if its object is active; else it sleeps on until that changes.</summary>
    public static void Wake(Component component)
    {
        if (component.IsDestroyed || component.GameObject.IsDestroyed || !component.GameObject.IsActiveInHierarchy) return;
        if ((component.Life & LifeStage.Woken) == 0)
        {
            component.Life |= LifeStage.Woken;
            Guard(Component.Calls.Awake, component, "Awake");
        }
        Refresh(component);
    }

    /// <summary>Brings a component in line with its switch and its object's.</summary>
    public static void Refresh(Component component)
    {
        if ((component.Life & LifeStage.Woken) == 0) return;
        bool isOn = (component.Life & LifeStage.Enabled) != 0;
        bool shouldBeOn = component.IsActiveAndEnabled && !component.IsDestroyed;
        if (isOn == shouldBeOn) return;

        component.Life ^= LifeStage.Enabled;
        if (shouldBeOn)
        {
            Guard(Component.Calls.OnEnable, component, "OnEnable");
            if ((component.Life & LifeStage.Enabled) != 0) World.Current.Callbacks.Join(component);
        }
        else
        {
            World.Current.Callbacks.Leave(component);
            Guard(Component.Calls.OnDisable, component, "OnDisable");
        }
    }

    /// <summary>Brings an object and all below it in line with the switches above them.</summary>
    public static void RefreshActive(GameObject root)
    {
        bool active = root.IsActive && (root.Parent is null || root.Parent.IsActiveInHierarchy);
        if (root.IsActiveInHierarchy == active) return;
        Spread(root, active);
        if (root.IsAsleep) return;

        if (active)
        {
            WakeTree(root);
            return;
        }
        foreach (GameObject o in root.SelfAndDescendants().ToArray())
        {
            foreach (Component component in o.Components.ToArray()) Refresh(component);
            if (!o.IsActiveInHierarchy) World.Current.Routines.StopAll(o);
        }
    }

    public static void Destroy(EngineObject victim)
    {
        if (victim.IsDestroyed) return;
        if (victim is Component component)
        {
            Destroy([component]);
            component.GameObject.Detach(component);
            return;
        }
        Destroy([(GameObject)victim]);
    }

    public static void DestroyAll(Scene scene)
    {
        // Some leave something behind when they go, and that goes too.
        for (int round = 0; round < 3 && scene.RootList.Count > 0; round++) Destroy(scene.RootList.ToArray());
        scene.RootList.Clear();
    }

    /// <summary>Runs app code; what it throws is logged and ends that call only.</summary>
    public static void Guard<T>(Action<T>? call, T argument, string what)
    {
        try
        {
            call?.Invoke(argument);
        }
        catch (Exception e)
        {
            Log.Error(e, $"{what} of {argument}", argument);
        }
    }

    static void WakeTrees(params GameObject[] roots)
    {
        GameObject[] objects = [.. roots.SelectMany(root => root.SelfAndDescendants())];
        foreach (GameObject o in objects) o.IsAsleep = false;
        World.Current.HierarchyVersion++;
        // The sort is stable: components of equal order wake as the hierarchy has them.
        foreach (Component component in objects.SelectMany(o => o.Components).OrderBy(c => c.Order).ToArray())
            Wake(component);
    }

    static void Spread(GameObject o, bool active)
    {
        o.IsActiveInHierarchy = active;
        foreach (GameObject child in o.ChildList)
            if (child.IsActive)
                Spread(child, active);
    }

    /// <summary>All see the tree whole while they say goodbye; only then is it gone.</summary>
    static void Destroy(GameObject[] roots)
    {
        GameObject[] objects = [.. roots.SelectMany(root => root.SelfAndDescendants())];
        Destroy([.. objects.SelectMany(o => o.Components)]);
        foreach (GameObject o in objects) o.IsDestroyed = true;
        foreach (GameObject o in objects)
        {
            // The roots, and what was hung elsewhere too late.
            if (o.Parent is not { IsDestroyed: true }) o.LeaveParent();
            // What came to hang here meanwhile.
            foreach (GameObject child in o.Children.ToArray()) Destroy(child);
        }
    }

    static void Destroy(Component[] components)
    {
        foreach (Component component in components) SwitchOff(component);
        foreach (Component component in components)
        {
            SwitchOff(component); // Somebody's goodbye may have switched it on again.
            if ((component.Life & LifeStage.Woken) == 0) continue;
            component.Life &= ~LifeStage.Woken; // It may destroy what is already going.
            Guard(Component.Calls.OnDestroy, component, "OnDestroy");
        }
        foreach (Component component in components)
            component.IsDestroyed = true;
    }

    static void SwitchOff(Component component)
    {
        if ((component.Life & LifeStage.Enabled) == 0) return;
        component.Life &= ~LifeStage.Enabled;
        World.Current.Callbacks.Leave(component);
        Guard(Component.Calls.OnDisable, component, "OnDisable");
    }
}
