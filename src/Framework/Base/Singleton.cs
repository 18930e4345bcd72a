namespace Mox.Kaprio;

/// <summary>The one object of its type, made when first asked for.</summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance is null) (_instance = new T()).LateConstructor();
            return _instance;
        }
    }

    /// <summary>Runs once, when <see cref="Instance"/> already answers.</summary>
    protected virtual void LateConstructor() { }
}

/// <summary>The same with a switch for its log.</summary>
public abstract class DebuggableSingleton<T> : DebuggableObject where T : DebuggableSingleton<T>, new()
{
    static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance is null) (_instance = new T()).LateConstructor();
            return _instance;
        }
    }

    protected virtual void LateConstructor() { }
}

/// <summary>The same for data assets. It is made new, so it holds no authored data.</summary>
public abstract class AssetoSingleton<T> : Asset where T : AssetoSingleton<T>, new()
{
    static T? _instance;

    public static T Instance
    {
        get
        {
            if (_instance == null) (_instance = new T()).LateConstructor();
            return _instance;
        }
    }

    protected virtual void LateConstructor() { }
}
