namespace Mox.Kaprio.App;

/// <summary>One place a child can be: a name, its scenes, and how it comes and goes. All of it lies in the parameters.</summary>
public sealed class AppFlowState
{
    /// <param name="parameters">Shared with the caller, not copied. A name in it wins.</param>
    public AppFlowState(string stateIdentifier, Parameters? parameters = null)
    {
        Parameters = parameters ?? [];
        Parameters.TryAdd(FrameworkParameter.STATE_IDENTIFIER, stateIdentifier);
    }

    public Parameters Parameters { get; }

    public string Name => (string)Parameters[FrameworkParameter.STATE_IDENTIFIER]!;

    public string[] ScenePaths => [.. ((string[])Parameters[FrameworkParameter.SCENES_ASSET_LOCATIONS]!).Select(locator =>
    {
        AssetLocatorStringUtils.ParseAssetLocatorString(locator, out _, out string path);
        return path;
    })];

    public int MainSceneIndex => 0;

    public string MainScenePath => ScenePaths[MainSceneIndex];

    public SceneReference MainScene => new(MainScenePath);

    public string[] BundleNames => [];

    public static AppFlowState ConstructState(
        string stateIdentifier, string[] scenesAssetLocators, Parameters? parameters = null,
        AppFlowManager.OnLoadingCompleted? onComplete = null)
    {
        parameters ??= [];
        parameters.AddRecord(FrameworkParameter.SCENES_ASSET_LOCATIONS, scenesAssetLocators);
        parameters.AddRecord(FrameworkParameter.STATE_IDENTIFIER, stateIdentifier);
        parameters.AddRecord(FrameworkParameter.ON_COMPLETE, onComplete);
        return new AppFlowState(stateIdentifier, parameters);
    }

    /// <summary>Forgets what holds for one load only.</summary>
    public void ResetOnceUsedParameters()
    {
        Parameters.Remove(FrameworkParameter.ON_COMPLETE);
        Parameters.Remove(FrameworkParameter.STORE_STATE);
    }

    public override string ToString() => $"{Name}::{MainScenePath}";

    public string DebugString => "Scenes: " + string.Join(",", ScenePaths.Select(path => path + " "));

    /// <summary>A truth value of the state.</summary>
    internal bool Is(ParameterBase parameter, bool otherwise = false)
    {
        Parameters.TryGetValue(parameter, out bool value, otherwise);
        return value;
    }
}
