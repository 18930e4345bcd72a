using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>How far a child has come in a world. Neither its intro nor its puzzle counts as a level.</summary>
public static class CompletionChecker
{
    public static int TotalLevels(State world) => LevelNames[world].Count(level => level.Label is not (Intro or Puzzle));

    public static int LevelsPassed(State world) => DataStorage.LevelsPassed(world);

    public static int TotalCrystals(State world) => LevelNames[world].Count(level => HasCollectable(level.Scene));

    public static int CrystalsGained(State world) => DataStorage.CollectablesCollected(world);

    public static bool HasPuzzle(State world) => LevelNames[world].Any(level => level.Label == Puzzle);

    public static bool PuzzleSolved(State world) =>
        LevelNames[world].Any(level => level.Label == Puzzle && DataStorage.IsPuzzleFinished(level.Scene));

    public static bool IsComplete(State world) => LevelsPassed(world) == TotalLevels(world)
        && CrystalsGained(world) == TotalCrystals(world) && (PuzzleSolved(world) || !HasPuzzle(world));
}
