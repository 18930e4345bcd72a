using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>For cameras and test objects that a scene needs only while it is the main one: elsewhere its object is switched off.</summary>
public sealed class DisableWhenNotInStandaloneScene : Component
{
    protected override void Start()
    {
        if (AppFlowManager.Instance is null) HideInSecondaryScene();
    }

    protected override void OnEnable() => AppFlowManager.OnLoadingEnd += FollowLoadingEnd;

    protected override void OnDisable() => AppFlowManager.OnLoadingEnd -= FollowLoadingEnd;

    void FollowLoadingEnd(AppFlowState? from, AppFlowState to) => HideInSecondaryScene();

    void HideInSecondaryScene()
    {
        if (GameObject.Scene.Path != World.Scenes.Active.Path) GameObject.IsActive = false;
    }
}
