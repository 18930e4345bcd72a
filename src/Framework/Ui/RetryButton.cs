using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>Begins the present state anew; without an app around it, its own scene.</summary>
[Requires(typeof(Button))]
public sealed class RetryButton : Component
{
    public void OnClick()
    {
        if (AppFlowManager.Instance != null) AppFlowManager.Instance.ReloadState();
        else World.Scenes.Load(GameObject.Scene.Path);
    }

    protected override void Awake() => Need<Button>().OnClick.AddListener(OnClick);

    protected override void OnDestroy() => Get<Button>()?.OnClick.RemoveListener(OnClick);
}
