namespace Pao.Shell.Bus;

/// <summary>
/// Lets the components of one game talk by the names of events, without knowing each other. Each game declares a bus of its own and puts
/// one into its scene; it then stays for the whole run.
/// <code>
/// public sealed class EventManager : EventManager&lt;EventManager&gt;;
/// protected override void OnEnable() => EventManager.StartListening("SetSpawnPoint", Move);
/// protected override void OnDisable() => EventManager.StopListening("SetSpawnPoint", Move);
/// EventManager.TriggerEvent("SetSpawnPoint", new() { ["position"] = place });
/// </code>
/// </summary>
public abstract class EventManager<TBus> : Component where TBus : EventManager<TBus>
{
    static TBus? _eventManager;

    Dictionary<string, Action<Dictionary<string, object>?>?>? _eventDictionary;

    /// <summary>None where no scene has brought one.</summary>
    public static TBus? instance
    {
        get
        {
            if (_eventManager != null) return _eventManager;
            _eventManager = World.Scenes.Find<TBus>();
            _eventManager?.Init();
            _eventManager?.GameObject.SurviveLoads();
            return _eventManager;
        }
    }

    public void Init() => _eventDictionary ??= [];

    /// <summary>Who listens twice, hears twice.</summary>
    public static void StartListening(string eventName, Action<Dictionary<string, object>?> listener)
    {
        if (Reach(eventName) is not { } events) return;
        events[eventName] = events.GetValueOrDefault(eventName) + listener;
    }

    public static void StopListening(string eventName, Action<Dictionary<string, object>?> listener)
    {
        if (_eventManager == null) return;
        var events = _eventManager._eventDictionary!;
        if (events.TryGetValue(eventName, out var listeners)) events[eventName] = listeners - listener;
    }

    /// <summary>All hear it at once, in the order in which they began to listen.</summary>
    public static void TriggerEvent(string eventName, Dictionary<string, object>? message = null) =>
        Reach(eventName)?.GetValueOrDefault(eventName)?.Invoke(message);

    /// <summary>One of the sounds of the game's <see cref="AudioManager{TBus}"/>.</summary>
    public static void PlayAudio(string title) => TriggerEvent("PlayAudio", new() { ["title"] = title });

    public static void PlayRandomAudio(string pool) => TriggerEvent("PlayRandomAudio", new() { ["randomPool"] = pool });

    static Dictionary<string, Action<Dictionary<string, object>?>?>? Reach(string eventName)
    {
        if (instance is { } bus) return bus._eventDictionary;
        Log.Error($"There is no {typeof(TBus).FullName} in the scene for '{eventName}'.");
        return null;
    }
}
