namespace Pao.Goos;

/// <summary>Outlives the game's scenes, and ends when another one opens and none of them is left.</summary>
public abstract class RulpotDontDestroyOnLoad : Component
{
    protected override void Awake() => GameObject.SurviveLoads();

    protected override void OnEnable() => World.Scenes.Loaded += EndWithTheGame;

    protected override void OnDisable() => World.Scenes.Loaded -= EndWithTheGame;

    void EndWithTheGame(Scene _)
    {
        if (!World.Scenes.All.Any(LevelLoadAnimation.IsOurs)) GameObject.Destroy();
    }
}
