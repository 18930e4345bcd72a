namespace Mox.Kaprio.Collections;

/// <summary>The framework's dictionary: it lists its entries in the order in which they were added.</summary>
public class KaprioDictionary<K, V> : OrderedDictionary<K, V> where K : notnull
{
    public KaprioDictionary() { }

    public KaprioDictionary(KaprioDictionary<K, V> dict) : base(dict) { }
}
