using System.Globalization;

namespace Pao.Goos.Journey;

/// <summary>What was won in a world: levels, crystals and its puzzle. Everything that is complete turns to gold.</summary>
public sealed class WorldSelectBubbleScript : LevelSelectBubbleScript
{
    static readonly Color gold = new(255, 180, 0);

    /// <summary>The world's name, for parents.</summary>
    public required Label targetText;
    public required Label levelsCompleted, crystalsCollected;
    public required GameObject unfinishedTitleCard, finishedTitleCard, unfinishedPuzzle, finishedPuzzle;

    /// <summary>Leads to it from here.</summary>
    public required SetButtonActiveIfLevelIsActive puzzlePiece;

    protected override void UpdateBubble(LevelButton button)
    {
        GooWorld world = ((WorldButton)button).world;
        targetText.Text = world.Title ?? "";
        Show(levelsCompleted, CompletionChecker.LevelsPassed(world.State), CompletionChecker.TotalLevels(world.State));
        Show(crystalsCollected, CompletionChecker.CrystalsGained(world.State), CompletionChecker.TotalCrystals(world.State));
        bool isSolved = CompletionChecker.PuzzleSolved(world.State), isComplete = CompletionChecker.IsComplete(world.State);
        finishedPuzzle.IsActive = isSolved;
        unfinishedPuzzle.IsActive = !isSolved && CompletionChecker.HasPuzzle(world.State);
        puzzlePiece.levelName = Array.Find(world.Levels, level => level.Label == LevelConfigScript.Puzzle).Scene ?? "";
        puzzlePiece.forceInactive = puzzlePiece.levelName == "";
        puzzlePiece.Refresh();
        (finishedTitleCard.IsActive, unfinishedTitleCard.IsActive) = (isComplete, !isComplete);
    }

    static void Show(Label label, int won, int all)
    {
        label.Text = string.Create(CultureInfo.InvariantCulture, $"{won}/{all}");
        label.Color = won == all ? gold : White;
    }
}
