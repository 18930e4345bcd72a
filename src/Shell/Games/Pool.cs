namespace Pao.Shell.Games;

/// <summary>Copies that are handed out and taken back, instead of being made anew.</summary>
public abstract class Pool<T> : Component where T : Component
{
    /// <summary>Whether one more is made when all are in use.</summary>
    public bool _shouldGrow;

    readonly List<T> _pool = [];
    readonly List<bool> _isActive = [];

    public void ReturnObjectToPool(T item)
    {
        if (_pool.IndexOf(item) is >= 0 and int place) _isActive[place] = false;
        Deactivate(item);
    }

    public virtual void Deactivate(T item) => item.GameObject.IsActive = false;

    /// <summary>It is still switched off.</summary>
    protected T? TakeFree(Predicate<T> suits)
    {
        for (int i = 0; i < _pool.Count; i++)
        {
            if (_isActive[i] || !suits(_pool[i])) continue;
            _isActive[i] = true;
            return _pool[i];
        }
        return null;
    }

    protected T AddCopy(T template, bool activate)
    {
        T item = template.GameObject.Copy(GameObject).Need<T>();
        item.GameObject.IsActive = activate;
        _pool.Add(item);
        _isActive.Add(activate);
        return item;
    }
}
