using Mox.Kaprio.App;

namespace Pao.Shell.Games;

/// <summary>How a game moves between its own scenes. The way back still leads to where the game was opened.</summary>
public static class GameFlow
{
    /// <summary>Does nothing while another load is running: the child is on the way home, or tapped twice.</summary>
    public static void GoTo(SceneReference scene)
    {
        // Opened alone, for a test or a look, a scene has no app around it.
        if (AppFlowManager.Instance is not { CurrentState: { } state } flow)
        {
            World.Scenes.Load(scene.Path);
            return;
        }
        if (flow.IsLoading) return;
        flow.LoadStateExtended(state.Name, [scene],
            new Parameters { [FrameworkParameter.DYNAMIC_TRANSITION_TYPE] = PAOAppFlowUtils.GetMultisceneLoadingScreenType() }, storeToStack: false);
    }
}
