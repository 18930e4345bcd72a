/*
 * Loads all assets of one type below a resources folder and serves them by name. The first base
 * fills its cache in LateConstructor as a singleton and keeps the assets themselves; the second
 * does so in ReferenceAwake as a component and keeps what InitPrefab makes of each.
 * GameObjectMemoryCache builds on the second to hold ready copies under its own object.
 */
using Mox.Kaprio.Collections;

namespace Mox.Kaprio;

/// <summary>All assets of a type below a resources folder, by name, kept in memory.</summary>
public abstract class AssetoMemoryCacheBase<DERIVED_TYPE, CACHED_TYPE> : DebuggableSingleton<DERIVED_TYPE>
    where DERIVED_TYPE : AssetoMemoryCacheBase<DERIVED_TYPE, CACHED_TYPE>, new()
    where CACHED_TYPE : EngineObject
{
    readonly KaprioDictionary<string, CACHED_TYPE> _cache = [];

    public abstract string ResourcePath { get; }

    public IEnumerable<CACHED_TYPE> Values => _cache.Values;

    public CACHED_TYPE this[string objectName] => _cache[objectName];

    public bool TryGetValue(string objectName, out CACHED_TYPE? value) => _cache.TryGetValue(objectName, out value);

    protected override void LateConstructor()
    {
        Log("Memory cache awake");
        // The name is the only key, so two assets of the same name in different subfolders can't
        // both be kept.
        foreach (CACHED_TYPE asset in Resources.LoadAll<CACHED_TYPE>(ResourcePath)) _cache[asset.Name] = asset;
        Log("Memory cache awake done");
    }
}

/// <summary>The same as a component: the cache lives with its scene.</summary>
public abstract class ScenaObjectMemoryCacheBase<DERIVED_TYPE, CACHED_TYPE> : DebuggableMonoSingleReference<DERIVED_TYPE>
    where DERIVED_TYPE : ScenaObjectMemoryCacheBase<DERIVED_TYPE, CACHED_TYPE>
    where CACHED_TYPE : EngineObject
{
    /// <summary>
    /// Must be set before ReferenceAwake, which reads it to fill the cache; a later change loads
    /// nothing.
    /// </summary>
    public string _resourcePath = "";

    readonly KaprioDictionary<string, CACHED_TYPE> _cache = [];

    public IEnumerable<CACHED_TYPE> Values => _cache.Values;

    public CACHED_TYPE this[string objectName] => _cache[objectName];

    public bool TryGetValue(string objectName, out CACHED_TYPE? value) => _cache.TryGetValue(objectName, out value);

    protected override void ReferenceAwake()
    {
        Log("Memory cache awake");
        // The key is the template's name, not that of the copy that InitPrefab may return.
        foreach (CACHED_TYPE asset in Resources.LoadAll<CACHED_TYPE>(_resourcePath)) _cache[asset.Name] = InitPrefab(asset);
        Log("Memory cache awake done");
    }

    /// <summary>What to keep for a template.</summary>
    protected abstract CACHED_TYPE InitPrefab(CACHED_TYPE prefab);
}

/// <summary>Keeps a copy of every object template below a folder.</summary>
public sealed class GameObjectMemoryCache : ScenaObjectMemoryCacheBase<GameObjectMemoryCache, GameObject>
{
    /// <summary>
    /// With both on, the copy ends inactive, as _disableObjects is applied last; with both off it
    /// keeps the state it was copied with.
    /// </summary>
    public bool _kickupObjects, _disableObjects;

    public override bool DebugThisClass => false;

    protected override GameObject InitPrefab(GameObject prefab)
    {
        GameObject copy = prefab.Copy(GameObject);
        if (_kickupObjects) copy.IsActive = true;
        if (_disableObjects) copy.IsActive = false;
        return copy;
    }
}
