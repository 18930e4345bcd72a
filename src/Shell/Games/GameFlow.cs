using Mox.Kaprio.App;

namespace Pao.Shell.Games;

/// <summary>
/// How a game moves between its own scenes. The way back still leads to where the game was opened.
/// <code>
/// GameFlow.GoTo&lt;GearsScene>(level);     // also when it is this scene that runs
/// machine = machines[GameFlow.Level];    // there, while it is built and while it is played
/// GameFlow.NoteFinished();               // its picture in the choice of levels gets an acorn
/// </code>
/// </summary>
public static class GameFlow
{
    /// <summary>The one that the running scene was opened for, or the one that is being built. They count from 0.</summary>
    public static int Level => ((Scene.BeingBuilt ?? World.Scenes.All.LastOrDefault(scene => scene is GameScene)) as GameScene)?.Level ?? 0;

    /// <summary>Does nothing while another load is running: the child is on the way home, or tapped twice.</summary>
    public static void GoTo<T>(int level = 0) where T : GameScene, new() => GoTo(new SceneReference(new T().Path), level);

    /// <inheritdoc cref="GoTo{T}"/>
    public static void GoTo(SceneReference scene, int level = 0)
    {
        AppFlowManager? flow = AppFlowManager.Instance;
        if (flow is { IsLoading: true }) return;
        Tune.GoOn();
        Scene next = World.Scenes.List.Make(scene.Path);
        if (next is GameScene game) game.Level = level;
        // Opened alone, for a test or a look, a scene has no app around it.
        if (flow is not { CurrentState: { } state })
        {
            World.Scenes.Load(next);
            return;
        }
        World.Scenes.Prepare(next);
        flow.LoadStateExtended(state.Name, [scene], new Parameters
        {
            [FrameworkParameter.DYNAMIC_TRANSITION_TYPE] = PAOAppFlowUtils.GetMultisceneLoadingScreenType(),
            [FrameworkParameter.IS_RELOAD_ACTION] = SceneUtility.IsSceneActive(scene.Path),
        }, storeToStack: false);
    }

    /// <summary>The running scene's level was played to its end. It is kept for ever.</summary>
    public static void NoteFinished()
    {
        if (World.Scenes.All.LastOrDefault(scene => scene is GameScene) is { } scene) Preferences.SetInt(Finished(scene.Path, Level), 1);
    }

    public static bool IsFinished<T>(int level) where T : GameScene, new() => IsFinished(new SceneReference(new T().Path), level);

    public static bool IsFinished(SceneReference scene, int level) => Preferences.Has(Finished(scene.Path, level));

    static string Finished(string path, int level) => $"{Path.GetFileNameWithoutExtension(path)}_Finished_{level}";
}
