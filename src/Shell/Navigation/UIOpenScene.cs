using Mox.Kaprio.App;

namespace Pao.Shell;

/// <summary>For menus, which belong to no room: the hub opens again where it was left before.</summary>
public sealed class UIOpenScene : Component
{
    public required SceneReference _sceneReference;

    public required AudioSource buttonSound;

    public void LoadScene(float delay)
    {
        if (IsCallPending(nameof(LoadSceneWithAppFlowManager))) return;
        buttonSound.Play();
        CallLater(nameof(LoadSceneWithAppFlowManager), delay);
    }

    public void LoadSceneWithAppFlowManager()
    {
        if (AppFlowManager.Instance is { IsLoading: false }) PAOAppFlowUtils.OpenActivity(_sceneReference);
    }
}
