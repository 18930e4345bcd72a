namespace Pao.Goos;

/// <summary>Outlives the game's scenes, and ends as soon as another scene of the app opens.</summary>
public abstract class RulpotDontDestroyOnLoad : Component
{
    protected override void Awake() => GameObject.SurviveLoads();

    protected override void OnEnable() => World.Scenes.Loaded += EndWithTheGame;

    protected override void OnDisable() => World.Scenes.Loaded -= EndWithTheGame;

    void EndWithTheGame(Scene scene)
    {
        if (!LevelLoadAnimation.IsOurs(scene)) GameObject.Destroy();
    }
}
