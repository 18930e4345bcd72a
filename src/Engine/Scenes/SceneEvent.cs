namespace Pao.Engine;

/// <summary>
/// An event of a component that a scene binds: <c>button.OnClick.Add(lamp, l => l.Toggle())</c>.
/// A binding is a target and an operation on it, so a copied button works the copied lamp.
/// </summary>
public sealed class SceneEvent : SceneEventBase
{
    Action? listeners;

    public void Add<T>(T target, Action<T> operation) where T : EngineObject =>
        Bind(target, operation, (t, _) => operation((T)t));

    /// <summary><c>pad.onTap.Add(table, (t, i) => t.PlayButton(i), 3)</c></summary>
    public void Add<T, TConstant>(T target, Action<T, TConstant> operation, TConstant constant) where T : EngineObject =>
        Bind(target, operation, (t, _) => operation((T)t, constant));

    /// <summary>Code that listens while the scene runs. Copies don't inherit it.</summary>
    public void AddListener(Action listener) => listeners += listener;

    public void RemoveListener(Action listener) => listeners -= listener;

    public void Invoke()
    {
        InvokeBindings(null);
        InvokeEach(listeners, static (listener, _) => ((Action)listener)(), 0);
    }

    internal override SceneEventBase New() => new SceneEvent();
}

/// <summary>A <see cref="SceneEvent"/> that hands something over.</summary>
public sealed class SceneEvent<TArgument> : SceneEventBase
{
    Action<TArgument>? listeners;

    public void Add<T>(T target, Action<T> operation) where T : EngineObject =>
        Bind(target, operation, (t, _) => operation((T)t));

    public void Add<T>(T target, Action<T, TArgument> operation) where T : EngineObject =>
        Bind(target, operation, (t, argument) => operation((T)t, (TArgument)argument!));

    public void AddListener(Action<TArgument> listener) => listeners += listener;

    public void RemoveListener(Action<TArgument> listener) => listeners -= listener;

    public void Invoke(TArgument argument)
    {
        if (HasBindings) InvokeBindings(argument);
        InvokeEach(listeners, static (listener, a) => ((Action<TArgument>)listener)(a), argument);
    }

    internal override SceneEventBase New() => new SceneEvent<TArgument>();
}

/// <summary>A <see cref="SceneEvent"/> that hands two things over.</summary>
public sealed class SceneEvent<TFirst, TSecond> : SceneEventBase
{
    Action<TFirst, TSecond>? listeners;

    public void Add<T>(T target, Action<T> operation) where T : EngineObject =>
        Bind(target, operation, (t, _) => operation((T)t));

    public void Add<T>(T target, Action<T, TFirst, TSecond> operation) where T : EngineObject => Bind(target, operation, (t, arguments) =>
    {
        (TFirst first, TSecond second) = ((TFirst, TSecond))arguments!;
        operation((T)t, first, second);
    });

    public void AddListener(Action<TFirst, TSecond> listener) => listeners += listener;

    public void RemoveListener(Action<TFirst, TSecond> listener) => listeners -= listener;

    public void Invoke(TFirst first, TSecond second)
    {
        if (HasBindings) InvokeBindings((first, second));
        InvokeEach(listeners, static (listener, a) => ((Action<TFirst, TSecond>)listener)(a.first, a.second), (first, second));
    }

    internal override SceneEventBase New() => new SceneEvent<TFirst, TSecond>();
}
