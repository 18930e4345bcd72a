namespace Mox.Kaprio.App;

/// <summary>How the app begins: with its splash, or from whatever scene is open.</summary>
public sealed partial class AppFlowManager
{
    bool _isStateEmulated;

    /// <summary>Asked once at the start. True when it pushed states that stand for an app already under way.</summary>
    public static event Func<Stack<AppFlowState>, bool>? OnAppFlowManagerStart;

    public AppFlowState ConstructSplashSceneState()
    {
        SceneReference splash = AppConfig.Instance.SplashScene;
        return new AppFlowState(splash.Name, new Parameters
        {
            [FrameworkParameter.STORE_STATE] = true,
            [FrameworkParameter.DONT_DISPLAY_LOADING_SCREEN] = true,
            [FrameworkParameter.SCENES_ASSET_LOCATIONS] = (string[])[splash.Path],
            [FrameworkParameter.IS_FRAMEWORK_STATE] = true,
        });
    }

    protected override void ReferenceAwake()
    {
        SceneReference[] kept = AppConfig.Instance.KeptScenes;
        KeepScenes(kept.Select(scene => scene.Path));
        GameObject.Scene.IsKept = true;
        if (World.Scenes.All is [var only] && only.Path == kept[0].Path) LoadState(ConstructSplashSceneState());
        else OnFirstStateComplete();
    }

    void OnFirstStateComplete()
    {
        _isStateEmulated = OnAppFlowManagerStart.InvokeWithCatch(_stateStack);
        if (!_isStateEmulated) return;

        _isLoading = true;
        AppFlowState entered = _stateStack.Peek();
        AppFlowState? before = _stateStack.ElementAtOrDefault(1);
        _rawStateHistory.Clear();
        foreach (AppFlowState state in _stateStack.Reverse())
        {
            CurrentState = state;
            if (state.Parameters.GetValueOrDefault(FrameworkParameter.PERSISTENT_SCENES_ALS) is string[] persistent) KeepScenes(persistent);
        }
        OnStackChanged.InvokeWithCatch(_stateStack);
        OnMidLoading.DynamicInvokeWithCatch(before, entered);
        RaiseSceneLoaded(World.Scenes.Active);
        _isLoading = false;
        OnLoadingEnd.DynamicInvokeWithCatch(before, entered);

        bool isCovered = !entered.Is(FrameworkParameter.DONT_DISPLAY_LOADING_SCREEN)
            && entered.Parameters.ContainsKey(FrameworkParameter.DYNAMIC_TRANSITION_TYPE);
        if (!isCovered) OnLoadingTransitionEnd.DynamicInvokeWithCatch(before, entered);
        else if (FindScreen(entered) is { } screen)
        {
            screen.Show(true);
            screen.TransitionOut(() =>
            {
                screen.Show(false);
                OnLoadingTransitionEnd.DynamicInvokeWithCatch(before, entered);
            });
        }
    }
}
