namespace Pao.Engine;

/// <summary>
/// Messages call every method of a name, at once and in component order, also on disabled components.
/// A method without a parameter hears them whatever the argument.
/// </summary>
public sealed partial class GameObject
{
    /// <param name="required">No listener is an error in the log.</param>
    public void SendMessage(string method, object? argument = null, bool required = true) =>
        Expect(Deliver(method, argument), method, required);

    /// <summary>To the object and its active descendants.</summary>
    public void BroadcastMessage(string method, object? argument = null, bool required = true)
    {
        bool heard = false;
        foreach (GameObject o in SelfAndDescendants().ToArray())
            if (o.IsActiveInHierarchy || ReferenceEquals(o, this))
                heard |= o.Deliver(method, argument);
        Expect(heard, method, required);
    }

    /// <summary>To the object and its ancestors.</summary>
    public void SendMessageUpwards(string method, object? argument = null, bool required = true)
    {
        bool heard = false;
        for (GameObject? o = this; o != null; o = o.parent)
            heard |= o.Deliver(method, argument);
        Expect(heard, method, required);
    }

    bool Deliver(string method, object? argument)
    {
        bool heard = false;
        foreach (Component component in components.ToArray())
        {
            if (component.IsDestroyed || !NamedMethods.TryCall(component, method, argument, out object? result)) continue;
            heard = true;
            if (result is IEnumerator<Wait> steps) component.StartRoutine(steps);
        }
        return heard;
    }

    void Expect(bool heard, string method, bool required)
    {
        if (!heard && required && !IsDestroyed) Log.Error($"Nobody on {PathInScene} hears '{method}'.", this);
    }
}
