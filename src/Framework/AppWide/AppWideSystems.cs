using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>
/// Lends pointer events and a listener to scenes that bring none of their own. While a state loads, nobody has pointer events.
/// </summary>
public sealed class AppWideSystems : AppWideKompo<AppWideSystems>
{
    readonly Dictionary<Type, Component> _appWideSystems = [], activeComponents = [];
    readonly List<Component> systemsToTurnOffForLoading = [];

    public override bool DebugThisClass => false;

    public override string? Namespace => null;

    public static new bool AWIsEnabled() => AppConfig.Instance.AppWideServices.HasFlag(EAppWideServices.AppWideSystems);

    protected override void Start()
    {
        Log("AppWideSystems::Start");
        _appWideSystems[typeof(EventSystem)] = GameObject.Add<EventSystem>();
        _appWideSystems[typeof(AudioListener)] = GameObject.Add<AudioListener>();
        systemsToTurnOffForLoading.Add(_appWideSystems[typeof(EventSystem)]);
        RefreshComponents();
    }

    protected override void OnEnable()
    {
        AppFlowManager.OnLoadingTransitionStart += OnLoadingTransitionStart;
        AppFlowManager.OnLoadingEnd += OnLoadingEnd;
    }

    protected override void OnDisable()
    {
        AppFlowManager.OnLoadingTransitionStart -= OnLoadingTransitionStart;
        AppFlowManager.OnLoadingEnd -= OnLoadingEnd;
    }

    void OnLoadingTransitionStart(AppFlowState? from, AppFlowState to)
    {
        Log("AppWideSystems::OnLoadingTransitionStart");
        foreach ((Type type, Component ofScene) in activeComponents)
        {
            if (ofScene != null) ofScene.Enabled = false;
            _appWideSystems[type].Enabled = true;
        }
        activeComponents.Clear();
        foreach (Component system in systemsToTurnOffForLoading) system.Enabled = false;
    }

    void OnLoadingEnd(AppFlowState? from, AppFlowState to)
    {
        Log("AppWideSystems::OnLoadingEnd");
        RefreshComponents();
    }

    /// <summary>A scene's own component goes before the lent one.</summary>
    void RefreshComponents()
    {
        activeComponents.Clear();
        foreach (Component found in World.Scenes.FindAll<Component>())
            if (found.Enabled && _appWideSystems.TryGetValue(found.GetType(), out Component? own) && found != own)
                activeComponents[found.GetType()] = found;

        foreach ((Type type, Component own) in _appWideSystems)
        {
            own.Enabled = !activeComponents.TryGetValue(type, out Component? ofScene);
            if (ofScene != null) Log($"Component {ofScene.Name} is activated for type {type.Name}");
        }
    }
}
