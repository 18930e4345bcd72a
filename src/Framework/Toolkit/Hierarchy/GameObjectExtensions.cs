namespace Mox.Kaprio;

public static class GameObjectExtensions
{
    /// <summary>Its rectangle on a canvas, or none.</summary>
    public static RectTransform? rectTransform(this GameObject go) => go.Rect;

    public static void SetParent(this GameObject go, Component newParent, bool worldPositionStays = true) =>
        go.SetParent(newParent.GameObject, worldPositionStays);

    /// <summary>Parents come before their children. What the action adds is visited too.</summary>
    public static void ForeachChildren(this GameObject instance, Action<GameObject> action, bool deep = true)
    {
        for (int i = 0; i < instance.Children.Count; i++)
        {
            GameObject child = instance.Children[i];
            action(child);
            if (deep) child.ForeachChildren(action);
        }
    }

    public static void ForeachComponent<T>(this GameObject instance, Action<T> action) where T : class
    {
        foreach (T component in instance.GetAll<T>()) action(component);
    }

    public static T AddComponentWithTest<T>(this GameObject gameObject) where T : Component, new()
    {
        T component = gameObject.Add<T>();
        return component != null ? component : throw new Exception($"Couldn't not add {typeof(T).Name} to {gameObject.Name}");
    }
}
