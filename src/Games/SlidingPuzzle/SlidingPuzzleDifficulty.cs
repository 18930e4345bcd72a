namespace Pao.Games.SlidingPuzzle;

/// <summary>How much a child wants the pictures mixed up.</summary>
/// <param name="picture">Stands for it in the menu.</param>
/// <param name="shuffleTime">Seconds from one move of the scramble to the next.</param>
public sealed record SlidingPuzzleDifficulty(string picture, int timesToShuffle, float shuffleTime)
{
    /// <summary>From level 1. At level 0, where the door of the game leads, each picture is mixed up more than the one before.</summary>
    public static readonly SlidingPuzzleDifficulty[] All = [new("little", 3, 0.4f), new("some", 17, 0.24f), new("much", 42, 0.12f)];

    public static SlidingPuzzleDifficulty? Chosen => GameFlow.Level == 0 ? null : All[GameFlow.Level - 1];
}
