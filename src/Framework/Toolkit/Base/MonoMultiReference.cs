namespace Mox.Kaprio;

/// <summary>Components of a type that are found by a key of their own.</summary>
public abstract class MonoMultiReference<K, V> : Component where K : notnull where V : MonoMultiReference<K, V>
{
    public static Dictionary<K, V> InstancesDict { get; } = [];

    public abstract K InstanceIdentifier { get; }

    public static V GetInstance(K identifier) =>
        InstancesDict.TryGetValue(identifier, out V? found) ? found : throw new Exception("No value for identifier " + identifier);

    protected override void Awake()
    {
        if (InstancesDict.ContainsKey(InstanceIdentifier))
            Pao.Engine.Log.Error("Trying to add already existing instance " + InstanceIdentifier, this);
        InstancesDict[InstanceIdentifier] = (V)this;
    }

    protected override void OnDestroy()
    {
        if (!InstancesDict.TryGetValue(InstanceIdentifier, out V? registered))
            Pao.Engine.Log.Error("Weird case where instance is not added correctly? " + InstanceIdentifier, this);
        else if (ReferenceEquals(registered, this)) InstancesDict.Remove(InstanceIdentifier);
    }
}
