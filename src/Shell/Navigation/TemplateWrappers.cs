using Mox.Kaprio.App;

namespace Mox.Kaprio.TemplateProject;

/// <summary>How a game that knows nothing of the app's states moves on within its own.</summary>
public static class StateManagementWrapper
{
    public static void LoadChangeSceneInGame(string sceneName) =>
        AppFlowManager.Instance!.ChangeScenesInState(SceneUtility.GetScenePathWithName(sceneName));

    public static void LoadGame(string[] scenePathsToLoad) => AppFlowManager.Instance!.LoadState(AppFlowState.ConstructState(
        AppStateConstants.STATE_GAME, scenePathsToLoad, new Parameters { [FrameworkParameter.IS_BACK_ACTION] = false }));
}

public static class AnalyticsWrapper
{
    public static void Event(string eventName, Dictionary<string, object?> payload) => Analytics.Analytics.Event(eventName, payload);
}
