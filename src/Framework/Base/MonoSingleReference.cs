namespace Mox.Kaprio;

/// <summary>The one component of its type in the loaded scenes. A second one fails as it wakes.</summary>
public abstract class MonoSingleReference<T> : Component where T : MonoSingleReference<T>
{
    public static T? Instance { get; protected set; }

    protected sealed override void Awake()
    {
        SingleReference.Check(Instance, this);
        Instance = (T)this;
        ReferenceAwake();
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    /// <summary>Waking work of the registered component.</summary>
    protected virtual void ReferenceAwake() { }
}

/// <summary>The same with a switch for its log.</summary>
public abstract class DebuggableMonoSingleReference<T> : DebuggableKompo where T : DebuggableMonoSingleReference<T>
{
    public bool debugThisClass;

    public static T? Instance { get; protected set; }

    public override bool DebugThisClass => debugThisClass;

    protected override void Awake()
    {
        SingleReference.Check(Instance, this);
        Instance = (T)this;
        ReferenceAwake();
    }

    protected override void OnDestroy()
    {
        Log("Single reference getting freed." + typeof(T).FullName);
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    /// <summary>Waking work of the registered component.</summary>
    protected virtual void ReferenceAwake() { }
}

static class SingleReference
{
    public static void Check(Component? registered, Component newcomer)
    {
        if (registered != null)
            throw new InvalidOperationException(
                $"Instance already exists on {registered.Name} new refrerence would be on {newcomer.Name}");
    }
}
