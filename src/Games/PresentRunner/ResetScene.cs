using Mox.Kaprio.Analytics;
using Mox.Kaprio.App;

namespace Pao.Games.PresentRunner;

/// <summary>Runs once more, at once.</summary>
public sealed class ResetScene : Component
{
    public void OnReset()
    {
        Analytics.Event($"{World.Scenes.Active.Name}_Restart");
        Preferences.SetInt(UpdateManager.FirstStart, 0);
        // Opened alone, for a test or a look, a scene has no app around it.
        if (AppFlowManager.Instance is { CurrentState: not null } flow) flow.ReloadState();
        else GameFlow.GoTo<PresentRunnerScene>();
    }
}
