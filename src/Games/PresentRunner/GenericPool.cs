namespace Pao.Games.PresentRunner;

/// <summary>Copies of one template that are handed out and taken back, instead of being made anew.</summary>
public abstract class GenericPool<T> : Component where T : Component
{
    public T objectPrefab = null!;

    /// <summary>How many are made beforehand.</summary>
    public int objectAmount;

    public bool shouldGrow;

    readonly List<T> pool = [];
    readonly List<bool> isActive = [];

    /// <summary>It is still switched off. Null when all are in use and there may be no more.</summary>
    public T? GetPooledObject()
    {
        int free = isActive.IndexOf(false);
        if (free < 0) return shouldGrow ? AddItemToPool(true) : null;
        isActive[free] = true;
        return pool[free];
    }

    public T AddItemToPool(bool activate)
    {
        T item = objectPrefab.GameObject.Copy(GameObject).Get<T>()!;
        item.GameObject.IsActive = activate;
        pool.Add(item);
        isActive.Add(activate);
        return item;
    }

    public void ReturnObjectToPool(T item)
    {
        if (pool.IndexOf(item) is >= 0 and int place) isActive[place] = false;
        Deactivate(item);
    }

    public virtual void Deactivate(T item) => item.GameObject.IsActive = false;

    protected override void Awake()
    {
        for (int i = 0; i < objectAmount; i++) AddItemToPool(false);
    }
}

public sealed class PresentPool : GenericPool<Present>;
