namespace Pao.Games.Climbing;

/// <summary>Something that happens in the game, without knowing who cares: <c>endEvent.Raise();</c></summary>
public sealed class GameEvent : Asset
{
    public readonly List<GameEventListener> listeners = [];

    public void RegisterListener(GameEventListener listener) => listeners.Add(listener);

    public void UnregisterListener(GameEventListener listener) => listeners.Remove(listener);

    /// <summary>The last to register hears it first. Listeners may leave meanwhile.</summary>
    public void Raise()
    {
        for (int i = listeners.Count - 1; i >= 0; i--)
            if (i < listeners.Count)
                listeners[i].OnEventRaised();
    }
}

/// <summary>What a scene does when a <see cref="GameEvent"/> is raised.</summary>
public sealed class GameEventListener : Component
{
    public required GameEvent Event;

    public SceneEvent Response { get; } = new();

    public void OnEventRaised() => Response.Invoke();

    protected override void OnEnable() => Event.RegisterListener(this);

    protected override void OnDisable() => Event.UnregisterListener(this);
}
