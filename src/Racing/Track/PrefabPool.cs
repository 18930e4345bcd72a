namespace Pao.Racing;

/// <summary>Keeps what was left behind, to stand farther on again.</summary>
public sealed class PrefabPool(GameObject container)
{
    readonly List<GameObject> spawned = [];
    readonly Dictionary<GameObject, Stack<GameObject>> resting = [];
    readonly Dictionary<GameObject, GameObject> templates = [];

    /// <summary>Stands as its template does, whatever happened to it before.</summary>
    public GameObject Add(GameObject template, Vector3 position, float angle)
    {
        bool isNew = !resting.TryGetValue(template, out Stack<GameObject>? free) || free.Count == 0;
        GameObject made = isNew ? template.Copy(container, position) : free!.Pop();
        templates[made] = template;
        (made.Name, made.Position, made.LocalScale) = (template.Name, position, template.LocalScale);
        made.LocalAngle = template.LocalAngle + angle;
        if (!isNew)
            foreach (IReusable part in made.GetAllInChildren<IReusable>(includeInactive: true)) part.Reset();
        spawned.Add(made);
        return made;
    }

    /// <summary>Puts aside all that stands left of there.</summary>
    public void Cleanup(float beginX)
    {
        for (int i = spawned.Count - 1; i >= 0; i--)
        {
            GameObject one = spawned[i];
            if (one.Position.X >= beginX) continue;
            spawned.RemoveAt(i);
            one.IsActive = false;
            GameObject template = templates[one];
            if (!resting.TryGetValue(template, out Stack<GameObject>? free)) resting[template] = free = [];
            free.Push(one);
        }
    }
}
