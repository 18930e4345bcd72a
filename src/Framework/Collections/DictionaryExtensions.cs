using System.Globalization;

namespace Mox.Kaprio;

public static class DictionaryExtensions
{
    /// <summary>Adds an entry. A null key is refused, and so is a present one unless it may be replaced; both are logged.</summary>
    public static void AddRecord<K, V>(this IDictionary<K, V>? dict, K key, V value, bool overrideIfExists = false)
    {
        if (key is null) LogUtils.LogError("Adding null key!", dict);
        else if (dict is null) return;
        else if (dict.TryAdd(key, value)) return;
        else if (!overrideIfExists) LogUtils.LogError("Trying to add already existing key " + key, dict);
        else
        {
            LogUtils.LogWarning("Overriding already existing key " + key, dict);
            dict[key] = value;
        }
    }

    /// <summary>Reads a loosely typed entry as a V.</summary>
    public static bool TryGetValue<K, V>(this IDictionary<K, object?> dict, K key, out V? value, V? defaultValue = default)
    {
        bool isFound = dict.TryGetValue(key, out object? found);
        value = !isFound ? defaultValue
            : found is V || found is null && default(V) is null ? (V?)found
            : (V)Convert.ChangeType(found, typeof(V), CultureInfo.InvariantCulture)!;
        return isFound;
    }

    public static bool TryGetValue<K, V>(this IDictionary<K, V> dict, K key, out V? value, V? defaultValue)
    {
        bool isFound = dict.TryGetValue(key, out value);
        if (!isFound) value = defaultValue;
        return isFound;
    }

    /// <summary>Copies all entries over, replacing those present.</summary>
    public static void Include<K, V>(this IDictionary<K, V> copyInto, IDictionary<K, V> copyFrom)
    {
        foreach ((K key, V value) in copyFrom) copyInto[key] = value;
    }

    /// <summary>Removes every entry with this value and counts them.</summary>
    public static int RemoveValue<K, V>(this IDictionary<K, V> removeFrom, V value)
    {
        K[] keys = [.. removeFrom.Where(entry => Equals(entry.Value, value)).Select(entry => entry.Key)];
        foreach (K key in keys) removeFrom.Remove(key);
        return keys.Length;
    }
}

public static class IDictionaryExtensions
{
    /// <summary>Adds the entry to another dictionary, if it is there.</summary>
    public static void CopyValue<TKEY, TVALUE>(this IDictionary<TKEY, TVALUE> from, TKEY key, IDictionary<TKEY, TVALUE> to)
    {
        if (from.TryGetValue(key, out TVALUE? value)) to.Add(key, value);
    }
}
