namespace Mox.Kaprio.App;

/// <summary>From a request to the first step of its load.</summary>
public sealed partial class AppFlowManager
{
    readonly List<string> _currentPersistentScenePaths = [];

    Parameters _parametersForNextState = [];
    AppFlowState? _stateToLoad;

    /// <summary>The animated screen of the running load, while it is registered.</summary>
    Type? _loadingScreenType;

    /// <summary>Hands a parameter to whichever state loads next, unless that state sets it itself.</summary>
    public void SetParameterForNextState(ParameterBase key, object? obj) => _parametersForNextState[key] = obj;

    public void EmbedValuesForNextState(AppFlowState state)
    {
        foreach ((ParameterBase key, object? value) in _parametersForNextState)
            if (!state.Parameters.TryAdd(key, value))
                Pao.Engine.Log.Error("Skipping already set parameter " + key, this);
        _parametersForNextState = [];
    }

    void StartToLoad(AppFlowState next)
    {
        string[] persistent = next.Parameters.GetValueOrDefault(FrameworkParameter.PERSISTENT_SCENES_ALS) as string[] ?? [];
        if (FindFault(next, persistent) is { } fault)
        {
            LogError(fault);
            return;
        }
        _isStartingToLoad = true;
        KeepScenes(persistent);
        Time.Scale = 1; // A game may have stopped it, and what waits for the load is not part of it.

        // The loading screen takes a while to come in.
        foreach (string path in next.ScenePaths.Where(path => !SceneUtility.IsSceneActive(path))) World.Scenes.Prepare(path);

        _beforeSceneLoadingCalled = false;
        OnLoadingTransitionStart.DynamicInvokeWithCatch(CurrentState, next);
        AppFlowState? last = CurrentState;
        if (next.Is(FrameworkParameter.DONT_DISPLAY_LOADING_SCREEN))
        {
            if (backgroundCamera != null) backgroundCamera.GameObject.IsActive = false;
            StartRoutine(LoadRoutine(next, last));
        }
        else if (FindScreen(next) is { } screen)
        {
            _loadingScreenType = screen.GetType();
            screen.Show(true);
            screen.TransitionIn(() => StartRoutine(LoadRoutine(next, last)));
        }
        else
        {
            if (loadingScreen != null) loadingScreen.IsActive = true;
            StartRoutine(LoadRoutine(next, last));
        }
    }

    static string? FindFault(AppFlowState next, string[] persistent)
    {
        if (!next.Parameters.TryGetValue(FrameworkParameter.SCENES_ASSET_LOCATIONS, out object? value))
            return "Calling loading without anything to load";
        if (value is not string[] locators) return "Loaded scenes need to be in array type!";
        if (locators.Length == 0) return "Nothing to load!";
        foreach (string? locator in locators)
            if (!IsScenePath(locator))
                return $"Given parameter {locator} is not scene path!";
        return next.ScenePaths.Concat(persistent).FirstOrDefault(path => !World.Scenes.List.Contains(path)) is { } unknown
            ? $"There is no scene {unknown}! All stand in src/Play/AllScenes.cs."
            : null;
    }

    static bool IsScenePath(string? locator) =>
        locator is not null && locator.Contains("Assets/") && locator.EndsWith(".scena", StringComparison.Ordinal);

    /// <summary>The animated screen that a state asks for, if there is one.</summary>
    AppFlowManagerLoadingWithTransition? FindScreen(AppFlowState state)
    {
        if (!state.Parameters.TryGetValue(FrameworkParameter.DYNAMIC_TRANSITION_TYPE, out object? wanted)) return null;
        if (wanted is not Type type || !type.IsSubclassOf(typeof(AppFlowManagerLoadingWithTransition)))
        {
            LogError($"State parameter: {FrameworkParameter.DYNAMIC_TRANSITION_TYPE} is defined but type is wrong!!");
            return null;
        }
        AppFlowManagerLoadingWithTransition? screen = AppFlowManagerLoadingWithTransition.GetLoadingScreen(type);
        if (screen == null) LogError("Instance was null for loading screen " + type.Name);
        return screen;
    }

    IEnumerator<Wait> LoadRoutine(AppFlowState next, AppFlowState? last)
    {
        _stateToLoad = next;
        bool isStored = next.Is(FrameworkParameter.STORE_STATE, otherwise: true);
        bool isCovered = next.Parameters.ContainsKey(FrameworkParameter.DYNAMIC_TRANSITION_TYPE);
        yield return Wait.Frame;

        OnLoadingStart.DynamicInvokeWithCatch(last, next);
        EmbedValuesForNextState(next);
        _freedScenes.Clear();
        if (isStored)
        {
            Log($"Pushing {next} to stack.");
            _stateStack.Push(next);
            OnStackChanged.InvokeWithCatch(_stateStack);
        }
        QueueScenes(next);
        if (isCovered)
            foreach (string path in _queuedFreeSceneOperations)
                Operations.SceneSwitch.SwitchOffRoots(World.Scenes.Get(path)!);
        _isStartingToLoad = false;
        _isLoading = true;
    }

    void KeepScenes(IEnumerable<string> paths) =>
        _currentPersistentScenePaths.AddRange(paths.Except(_currentPersistentScenePaths));
}
