using System.Reflection;

namespace Pao.Engine;

/// <summary>A callback with which physics tells an object's components of something. It reaches only those that override it.</summary>
sealed class ContactCall<T>(string method, Action<Component, T> call)
{
    static readonly List<Component> receivers = [];

    readonly Dictionary<Type, bool> implementers = [];

    public bool IsHeardBy(GameObject o)
    {
        for (int i = 0; i < o.Components.Count; i++)
            if (Reaches(o.Components[i]))
                return true;
        return false;
    }

    /// <summary>Disabled components hear it too; those that have not woken don't.</summary>
    public void Send(GameObject receiver, T argument)
    {
        for (int i = 0; i < receiver.Components.Count; i++)
            if (Reaches(receiver.Components[i]))
                receivers.Add(receiver.Components[i]);

        for (int i = 0; i < receivers.Count; i++)
        {
            Component component = receivers[i];
            if (component.IsDestroyed) continue;
            try
            {
                call(component, argument);
            }
            catch (Exception e)
            {
                Log.Error(e, $"{method} of {component}", component);
            }
        }
        receivers.Clear();
    }

    bool Reaches(Component component)
    {
        if ((component.Life & LifeStage.Woken) == 0) return false;
        Type type = component.GetType();
        if (!implementers.TryGetValue(type, out bool implements)) implementers[type] = implements = Implements(type);
        return implements;
    }

    bool Implements(Type type)
    {
        for (Type declaring = type; declaring != typeof(Component); declaring = declaring.BaseType!)
            if (declaring.GetMethod(method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly,
                [typeof(T)]) is not null)
                return true;
        return false;
    }
}
