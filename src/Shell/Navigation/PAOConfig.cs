using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>When the app starts in some other scene than its first, this tells the app flow what state that is.</summary>
/// <remarks>It must wake before the app flow manager.</remarks>
public sealed class PAOConfig : Component
{
    protected override void Awake() => AppFlowManager.OnAppFlowManagerStart += OnAppFlowManagerStart;

    protected override void OnDestroy() => AppFlowManager.OnAppFlowManagerStart -= OnAppFlowManagerStart;

    bool OnAppFlowManagerStart(Stack<AppFlowState> stateStack)
    {
        string boot = SceneUtility.GetSceneNameByBuildIndex(0);
        string[] present = [.. World.Scenes.All.Where(scene => scene.Name != boot).Select(scene => scene.Path)];
        if (present.Length == 0 || stateStack.Count > 0 || SceneUtility.IsSceneActive(SceneUtility.GetScenePathByBuildIndex(1)))
            return false;

        AppConfig config = AppConfig.Instance;
        bool isHub = config.CSMConfig is not null && SceneUtility.IsSceneActive(config.MainScene);
        if (!isHub) Log.Info("Not opened from the hub: there is no way home.", this);
        stateStack.Push(new AppFlowState(config.MainScene.Name, new Parameters
        {
            [FrameworkParameter.IS_EMULATED] = true,
            [FrameworkParameter.SCENES_ASSET_LOCATIONS] = isHub ? PAOAppFlowUtils.HubScenes(config) : present,
        }));
        return true;
    }
}
