namespace Pao.Games.Climbing;

/// <summary>Begins and begins again, each time with a taller tree, and counts the apples.</summary>
public sealed class StretchyGameController : Component
{
    public static StretchyGameController instance = null!;

    const string Collectable = "Collectable";

    /// <summary>Until the camera is down again, so that the child sees the tree grow.</summary>
    const float GrowsAfter = 2.5f;

    public required GameEvent IntroStartEvent, GameStartEvent, EndEvent;
    public required GameObject Player;
    public required Label scoreTxt, shadowTxt;
    public GameState gameState;
    public int score, startHeight = 2, gamesPlayed;

    /// <summary>Whether each game grows its own tree.</summary>
    public bool proceduralMode;

    /// <summary>Those of a tree that was made by hand.</summary>
    public List<GameObject> collectables = [];

    public enum GameState { intro, playing, ending }

    public void PlayAgain()
    {
        ResetScoreToZero();
        StretchyCharacterController.instance.InitCharController();
        Player.IsActive = true;
        gameState = GameState.playing;
        if (proceduralMode)
        {
            StretchyTreeGenerator.instance.height = startHeight + gamesPlayed;
            CallLater(nameof(GenereteTree), GrowsAfter);
            gamesPlayed++;
        }
        else
            foreach (GameObject collectable in collectables) collectable.IsActive = true;
    }

    public void GenereteTree() => StretchyTreeGenerator.instance.GenerateTree();

    public void UpdateScore() => SetScoreCount(score);

    public void SetScoreCount(int count) => scoreTxt.Text = shadowTxt.Text = $"{count}";

    public void ResetScoreToZero()
    {
        score = 0;
        UpdateScore();
    }

    public int GetScoreCount() => score;

    protected override void Awake()
    {
        if (instance == null) instance = this;
        SetScoreCount(0);
        gameState = GameState.intro;
        collectables = [.. World.Scenes.FindAllTagged(Collectable)];
    }

    protected override void Start()
    {
        StretchyTreeGenerator.instance.height = startHeight;
        GenereteTree();
        IntroStartEvent.Raise();
    }
}
