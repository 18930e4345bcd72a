using Mox.Kaprio.App;

namespace Pao.Goos;

/// <summary>Goes off as soon as another scene is on its way.</summary>
public sealed class LevelEndObjectDisabled : Component
{
    /// <summary>It comes only once its own scene can be seen.</summary>
    public bool disabledByDefault;

    public void DisableObject() => GameObject.IsActive = false;

    public void EnableObject() => GameObject.IsActive = true;

    protected override void Awake()
    {
        AppFlowManager.OnLoadingTransitionStart += Leave;
        if (!disabledByDefault) return;
        AppFlowManager.OnLoadingTransitionEnd += Arrive;
        DisableObject();
    }

    protected override void OnDestroy()
    {
        AppFlowManager.OnLoadingTransitionStart -= Leave;
        AppFlowManager.OnLoadingTransitionEnd -= Arrive;
    }

    void Leave(AppFlowState? from, AppFlowState to) => DisableObject();

    void Arrive(AppFlowState? from, AppFlowState to) => EnableObject();
}
