using Mox.Kaprio.App;
using Mox.Kaprio.Zuzerovavev;

namespace Pao.Shell;

/// <summary>The app's own words for the ways of the app flow.</summary>
public static class PAOAppFlowUtils
{
    /// <summary>Covers the opening of a state.</summary>
    public static Type GetLoadingScreenType() => typeof(DefaultLoadingScreen);

    /// <summary>Covers a game that changes its scene within its state.</summary>
    public static Type GetMultisceneLoadingScreenType() => typeof(MultisceneLoadingScreen);

    /// <summary>Opens the hub: its main scene, and the room that is in season for each of its sequences.</summary>
    public static void LoadZuzerovavev(string[]? scenesToUnload = null)
    {
        AppConfig config = AppConfig.Instance;
        var parameters = new Parameters { [FrameworkParameter.DYNAMIC_TRANSITION_TYPE] = GetLoadingScreenType() };
        if (config.CSMConfig is { } sequences) parameters[FrameworkParameter.CSM_CONFIG] = sequences;
        AppFlowManager.Instance!.LoadStateExtended(config.MainScene.Name, HubScenes(config), parameters, storeToStack: true);
    }

    /// <summary>Opens a scene as a state of its own, from which the child comes back.</summary>
    public static void OpenActivity(SceneReference scene) => AppFlowManager.Instance!.LoadStateExtended(
        scene.Name, [scene], new Parameters { [FrameworkParameter.DYNAMIC_TRANSITION_TYPE] = GetLoadingScreenType() }, storeToStack: true);

    /// <summary>To where the child came from, or else to the hub.</summary>
    public static void GoBack()
    {
        if (AppFlowManager.Instance!.CanGoBack) AppFlowManager.Instance.Back();
        else LoadZuzerovavev();
    }

    public static void ChangeSceneInState(string scenePath, Action? onLoadComplete = null) =>
        AppFlowManager.Instance!.ChangeScenesInState(scenePath, onLoadComplete);

    /// <summary>Two sequences may show the same room: it is loaded once.</summary>
    internal static string[] HubScenes(AppConfig config) =>
    [
        config.MainScene.AssetLocatorString,
        .. (config.CSMConfig?.Sequences ?? []).Select(ContentSequenceManager.SequenceInfo.ActiveScene)
            .OfType<SceneReference>().Select(scene => scene.AssetLocatorString).Distinct(),
    ];
}
