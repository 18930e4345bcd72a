using Mox.Kaprio.App;
using Pao.Goos.Journey;

namespace Pao.Goos;

/// <summary>
/// The one way between the game's scenes. It always ends in a fresh scene, and from a level the way home leads to the map.
/// <code>
/// LevelLoadAnimation.LoadLevel("forest_05");
/// LevelLoadAnimation.LoadLevel(LevelLoadAnimation.Map);
/// </code>
/// </summary>
public static class LevelLoadAnimation
{
    public const string Comic = "intro_comic", Map = "map_level_select_mox_2023";

    public static bool loading => AppFlowManager.Instance is { IsLoading: true };

    public static string PathOf(string scene) => $"Assets/mg_Rulpot/{scene}.scena";

    /// <returns>False when another load is under way.</returns>
    public static bool LoadLevel(string scene)
    {
        if (loading) return false;
        if (Level.Exists(scene)) DataStorage.SetLastLoadedLevel(scene);
        string path = PathOf(scene);
        // Opened alone, for a test, a scene has no app around it.
        if (AppFlowManager.Instance is not { CurrentState: { } here } flow)
        {
            World.Scenes.Load(path);
            return true;
        }
        ParameterBase cover = FrameworkParameter.DYNAMIC_TRANSITION_TYPE;
        here.Parameters[cover] = typeof(BushTransition);
        bool opensFromMap = scene != Map && SceneUtility.IsSceneActive(PathOf(Map));
        if (scene == Map && flow.StateHistory.ElementAtOrDefault(1)?.MainScenePath == path) flow.Back();
        else if (opensFromMap) flow.LoadStateExtended(scene, [path], new Parameters { [cover] = typeof(BushTransition) },
            storeToStack: true);
        else flow.ReloadState([path]);
        return true;
    }
}
