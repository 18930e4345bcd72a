namespace Mox.Kaprio.App;

/// <summary>
/// The app's one navigator: every change of screen is the load of a state. A load goes
/// <code>
/// request          OnLoadingTransitionStart, the loading screen comes in
/// start            OnLoadingStart, the state goes on the back stack
/// free, load       scene by scene, one step a frame, with OnMidLoading between
/// completion       OnLoadingEnd, the loading screen leaves
/// finish           OnLoadingTransitionEnd: the state is the current one
/// </code>
/// </summary>
public sealed partial class AppFlowManager : DebuggableMonoSingleReference<AppFlowManager>
{
    const string BusyError = "Scene loading called even loading is still on going!";

    /// <summary>Shown when a load has no animated screen.</summary>
    public GameObject? loadingScreen;

    /// <summary>Rests during a load without any loading screen.</summary>
    public Camera? backgroundCamera;

    bool _isStartingToLoad, _isLoading;

    public delegate void FromToStateOperation(AppFlowState? from, AppFlowState to);
    public delegate void SceneOperation(Scene scene);
    public delegate void ScenePathOperation(string scenePath);
    public delegate void OnLoadingCompleted(string[] freed, string[] loaded);

    public static event FromToStateOperation? OnLoadingTransitionStart;
    public static event FromToStateOperation? OnLoadingStart;
    public static event FromToStateOperation? OnMidLoading;
    public static event FromToStateOperation? OnLoadingEnd;
    public static event FromToStateOperation? OnLoadingTransitionEnd;
    public static event SceneOperation? OnSceneLoaded;
    public static event ScenePathOperation? OnSceneUnloaded;

    public bool IsLoading => _isStartingToLoad || _isLoading;

    /// <summary>Loads a state of these scenes, the main one first.</summary>
    public void LoadStateExtended(
        string stateIdentifier, SceneReference[] scenes, Parameters? parameters, bool storeToStack, OnLoadingCompleted? onComplete = null)
    {
        if (!RefuseWhileBusy(BusyError))
            LoadStateExtended(stateIdentifier, ScenesToPaths(scenes), parameters, storeToStack, onComplete);
    }

    public void LoadStateExtended(
        string stateIdentifier, string[] scenesAssetLocations, Parameters? parameters, bool storeToStack,
        OnLoadingCompleted? onComplete = null)
    {
        if (RefuseWhileBusy(BusyError)) return;
        parameters.AddRecord(FrameworkParameter.SCENES_ASSET_LOCATIONS, scenesAssetLocations);
        parameters.AddRecord(FrameworkParameter.STATE_IDENTIFIER, stateIdentifier);
        parameters.AddRecord(FrameworkParameter.STORE_STATE, storeToStack);
        parameters.AddRecord(FrameworkParameter.ON_COMPLETE, onComplete);
        LoadState(new AppFlowState(stateIdentifier, parameters));
    }

    public void LoadState(AppFlowState state)
    {
        if (!RefuseWhileBusy(BusyError)) StartToLoad(state);
    }

    /// <summary>
    /// Swaps the scene of the current state, which keeps its name and its place on the back stack. The same scene begins anew.
    /// </summary>
    public void ChangeScenesInState(string scenePath, Action? onLoadComplete = null)
    {
        if (RefuseWhileBusy(BusyError)) return;
        var parameters = new Parameters
        {
            [FrameworkParameter.DONT_DISPLAY_LOADING_SCREEN] = true,
            [FrameworkParameter.IS_RELOAD_ACTION] = SceneUtility.IsSceneActive(scenePath),
        };
        LoadStateExtended(CurrentState!.Name, [scenePath], parameters, storeToStack: false, (_, _) => onLoadComplete?.Invoke());
    }

    public string[] ScenesToPaths(SceneReference[] scenes) => [.. scenes.Select(scene => scene.AssetLocatorString)];

    internal static void RaiseSceneLoaded(Scene scene) => OnSceneLoaded.DynamicInvokeWithCatch(scene);

    internal static void RaiseSceneUnloaded(string scenePath) => OnSceneUnloaded.DynamicInvokeWithCatch(scenePath);

    protected override void Update() => StepLoading();

    protected override void LateUpdate() => AnswerBackKey();

    bool RefuseWhileBusy(string error)
    {
        if (IsLoading) LogError(error);
        return IsLoading;
    }
}
