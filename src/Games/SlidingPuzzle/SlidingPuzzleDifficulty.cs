namespace Pao.Games.SlidingPuzzle;

/// <summary>How much a child wants the pictures mixed up. It goes along into the game, and ends with it.</summary>
public sealed class SlidingPuzzleDifficulty : Component
{
    public const string ObjectName = "PuzzleParameters";

    public int timesToShuffle;

    /// <summary>Seconds from one move of the scramble to the next.</summary>
    public float shuffleTime;

    /// <summary>Which of the menu's pictures it was, from 0.</summary>
    public int level;

    /// <summary>Null when the game itself decides.</summary>
    public static SlidingPuzzleDifficulty? Chosen => World.Scenes.Find(ObjectName)?.Get<SlidingPuzzleDifficulty>();

    public void SetTimesToShuffle(int value) => timesToShuffle = value;

    public void SetShuffleTime(float value) => shuffleTime = value;

    public void Begin(int chosen)
    {
        level = chosen;
        LoadScene("Assets/Games/SlidingPuzzle.scena");
    }

    public void LoadScene(string name)
    {
        GameObject.SurviveLoads();
        GameFlow.GoTo(new SceneReference(name));
    }
}
