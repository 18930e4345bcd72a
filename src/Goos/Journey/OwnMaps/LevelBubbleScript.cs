namespace Pao.Goos.Journey;

/// <summary>Hangs beside the stone where the goos stand: number and crystal, or the piece of a puzzle. What is won shines.</summary>
public sealed class LevelBubbleScript : LevelSelectBubbleScript
{
    static readonly Vector3 beside = new(1.5f, 0.75f, 0);

    public required Label levelNumber;
    public required GameObject crystal, puzzle;

    protected override void UpdateBubble(LevelButton button)
    {
        string level = ((StoneButton)button).stone.levelName;
        LocalPosition = button.LocalPosition + beside;
        string label = LevelConfigScript.GetLevelNumberFromLevelName(level);
        bool isPuzzle = label == LevelConfigScript.Puzzle;
        levelNumber.Text = isPuzzle ? "" : label;
        Show(crystal, LevelConfigScript.HasCollectable(level), DataStorage.IsCollectableCollected(level));
        Show(puzzle, isPuzzle, DataStorage.IsPuzzleFinished(level));
    }

    static void Show(GameObject prize, bool isThere, bool isWon)
    {
        prize.IsActive = isThere;
        prize.Need<SpriteRenderer>().Color = isWon ? Color.White : MapPieces.Missing;
    }
}
