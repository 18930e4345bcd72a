namespace Mox.Kaprio;

/// <summary>Visits whole trees of objects.</summary>
public static partial class GameObjectUtils
{
    /// <param name="beyoundDisabled">Also visits what lies below objects that are switched off.</param>
    public static void ForAllGameObjects(GameObject? go, Action<GameObject> action, bool beyoundDisabled) =>
        ForAllGameObjects(go, visited =>
        {
            action(visited);
            return beyoundDisabled || visited.IsActive;
        });

    /// <param name="forEveryGO">Answers whether to visit the children too.</param>
    public static void ForAllGameObjects(GameObject? go, Func<GameObject, bool> forEveryGO)
    {
        if (go == null || !forEveryGO(go)) return;
        for (int i = 0; i < go.Children.Count; i++)
            if (go.Children[i].Get<StopHierarchySearch>() is null)
                ForAllGameObjects(go.Children[i], forEveryGO);
    }
}
