namespace Pao.Engine;

/// <summary>The components that take one kind of pointer event from one finger.</summary>
sealed class PointerTargets<T> where T : class
{
    readonly List<Component> targets = [];

    public GameObject? Object => targets.Count > 0 ? targets[0].GameObject : null;

    public bool Any<TOther>() => targets.Exists(static target => target is TOther);

    /// <summary>Those of the nearest object, from here upwards, that has any.</summary>
    public void Find(GameObject? from)
    {
        targets.Clear();
        for (GameObject? o = from; o != null && targets.Count == 0; o = o.Parent) Add(o);
    }

    public PointerTargets<T> ThatAreOn()
    {
        var those = new PointerTargets<T>();
        those.targets.AddRange(targets.Where(static target => target != null && target.IsActiveAndEnabled));
        return those;
    }

    public void Send(Action<T, Gesture> call, in Gesture gesture)
    {
        for (int i = 0; i < targets.Count; i++) Send(targets[i], call, gesture);
    }

    /// <summary>Says goodbye to those that were switched off.</summary>
    public void Release(Action<T, Gesture> farewell, in Gesture gesture)
    {
        for (int i = targets.Count - 1; i >= 0; i--)
        {
            Component target = targets[i];
            if (target != null && target.IsActiveAndEnabled) continue;
            targets.RemoveAt(i);
            Send(target, farewell, gesture);
        }
    }

    public void Clear() => targets.Clear();

    /// <summary>To this very object.</summary>
    public static void SendTo(GameObject o, bool alsoIfOff, Action<T, Gesture> call, in Gesture gesture)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (alsoIfOff || o.Components[i].IsActiveAndEnabled)
                Send(o.Components[i], call, gesture);
    }

    static void Send(Component? target, Action<T, Gesture> call, in Gesture gesture)
    {
        if (target == null || target is not T handler) return;
        try
        {
            call(handler, gesture);
        }
        catch (Exception e)
        {
            Log.Error(e, $"{typeof(T).Name} of {target}", target);
        }
    }

    void Add(GameObject o)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is T and Component { IsActiveAndEnabled: true } target)
                targets.Add(target);
    }
}
