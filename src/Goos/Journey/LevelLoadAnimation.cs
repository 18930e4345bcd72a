using Mox.Kaprio.App;
using Pao.Goos.Journey;

namespace Pao.Goos;

/// <summary>
/// The one way between the game's scenes. It always ends in a fresh scene, and from a level the way home leads to the map where it was
/// chosen.
/// <code>
/// LevelLoadAnimation.LoadLevel("forest_05");
/// LevelLoadAnimation.LoadLevel(LevelLoadAnimation.mainMenu);
/// </code>
/// </summary>
public static class LevelLoadAnimation
{
    public const string splashScene = "mg_Rulpot", introComic = "intro_comic";

    /// <summary>The book of all worlds, from where everything else is reached.</summary>
    public const string mainMenu = "map_level_select_mox_2023";

    const string Folder = "Assets/mg_Rulpot/";

    public static bool loading => AppFlowManager.Instance is { IsLoading: true };

    /// <summary>The map from which a level was opened.</summary>
    public static string MapBelow => Maps.Contains(Below) ? Path.GetFileNameWithoutExtension(Below)! : mainMenu;

    /// <summary>The scene that somebody has left for this one, also while this one still loads; empty if none.</summary>
    public static string SceneBefore => Path.GetFileNameWithoutExtension(
        AppFlowManager.Instance?.RawStateHistory.ElementAtOrDefault(loading ? ^1 : ^2)?.MainScenePath) ?? "";

    /// <summary>Whether this is a level that was chosen on a map.</summary>
    public static bool IsChosenOnMap => Level.Exists(World.Scenes.Active.Name) && Maps.Contains(PathOf(SceneBefore));

    static IEnumerable<string> Maps => LevelConfigScript.LevelMapScenes.Values.Append(mainMenu).Select(PathOf);

    /// <summary>Where the way home leads.</summary>
    static string? Below => AppFlowManager.Instance?.StateHistory.ElementAtOrDefault(1)?.MainScenePath;

    public static string PathOf(string scene) => $"{Folder}{scene}.scena";

    /// <summary>Whether it belongs to the game.</summary>
    public static bool IsOurs(Scene scene) => scene.Path.StartsWith(Folder, StringComparison.Ordinal);

    /// <returns>False when another load is under way.</returns>
    public static bool LoadLevel(string scene)
    {
        if (loading) return false;
        if (Level.Exists(scene)) DataStorage.SetLastLoadedLevel(scene);
        Camera.Main?.GameObject.Send(Messages.DisableEvents, required: false);
        string path = PathOf(scene);
        // Opened alone, for a test, a scene has no app around it.
        if (AppFlowManager.Instance is not { CurrentState: { } here } flow)
        {
            World.Scenes.Load(path);
            return true;
        }
        ParameterBase cover = FrameworkParameter.DYNAMIC_TRANSITION_TYPE;
        here.Parameters[cover] = typeof(BushTransition);
        bool opensFromMap = !SceneUtility.IsSceneActive(path) && Maps.Any(SceneUtility.IsSceneActive);
        if (opensFromMap && Level.Exists(scene)) Journey.LoadLevel.FadeMusic();
        if (Below == path) flow.Back();
        else if (opensFromMap) flow.LoadStateExtended(scene, [path], new Parameters { [cover] = typeof(BushTransition) },
            storeToStack: true);
        else flow.ReloadState([path]);
        return true;
    }

    /// <summary>For those who can't ask again. A child on the way home may hold the road for a while.</summary>
    public static IEnumerator<Wait> LoadLevelDelayed(string scene)
    {
        while (!LoadLevel(scene)) yield return Wait.Seconds(0.1f);
    }
}
