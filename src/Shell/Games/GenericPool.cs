namespace Pao.Shell.Games;

/// <summary>Copies of one template.</summary>
public abstract class GenericPool<T> : Pool<T> where T : Component
{
    public required T _objectPrefab;

    /// <summary>How many are made beforehand.</summary>
    public int _objectAmount;

    /// <summary>It is still switched off. Null when all are in use and there may be no more.</summary>
    public T? GetPooledObject() => TakeFree(static _ => true) ?? (_shouldGrow ? AddItemToPool(true) : null);

    public T AddItemToPool(bool activate) => AddCopy(_objectPrefab, activate);

    protected override void Awake()
    {
        for (int i = 0; i < _objectAmount; i++) AddItemToPool(false);
    }
}
