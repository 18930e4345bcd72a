namespace Pao.Shell.Games;

/// <summary>Copies that are handed out and taken back, instead of being made anew.</summary>
public abstract class Pool<T> : Component where T : Component
{
    /// <summary>Whether one more is made when all are in use.</summary>
    public bool shouldGrow;

    readonly List<T> pool = [];
    readonly List<bool> isActive = [];

    public void ReturnObjectToPool(T item)
    {
        if (pool.IndexOf(item) is >= 0 and int place) isActive[place] = false;
        Deactivate(item);
    }

    public virtual void Deactivate(T item) => item.GameObject.IsActive = false;

    /// <summary>It is still switched off.</summary>
    protected T? TakeFree(Predicate<T> suits)
    {
        for (int i = 0; i < pool.Count; i++)
        {
            if (isActive[i] || !suits(pool[i])) continue;
            isActive[i] = true;
            return pool[i];
        }
        return null;
    }

    protected T AddCopy(T template, bool activate)
    {
        T item = template.GameObject.Copy(GameObject).Need<T>();
        item.GameObject.IsActive = activate;
        pool.Add(item);
        isActive.Add(activate);
        return item;
    }
}
