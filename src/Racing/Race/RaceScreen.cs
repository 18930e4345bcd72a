namespace Pao.Racing;

/// <summary>The race on one of the tracks: what stands in the template of its screen.</summary>
public static class RaceScreen
{
    public static void Build(SceneBuilder scene, SceneBehaviour screen, int track)
    {
        (screen.isTimedScene, screen.sceneDuration) = (true, 1);
    }
}
