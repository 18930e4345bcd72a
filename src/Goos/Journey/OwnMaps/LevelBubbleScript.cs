namespace Pao.Goos.Journey;

/// <summary>Hangs beside the stone where the goos stand: its number, and its crystal once it was found.</summary>
public sealed class LevelBubbleScript : LevelSelectBubbleScript
{
    static readonly Vector3 beside = new(1.5f, 0.75f, 0);

    public required Label levelNumber;
    public required GameObject crystal;

    protected override void UpdateBubble(LevelButton button)
    {
        string level = ((StoneButton)button).stone.levelName;
        LocalPosition = button.LocalPosition + beside;
        string label = LevelConfigScript.GetLevelNumberFromLevelName(level);
        levelNumber.Text = label == LevelConfigScript.Puzzle ? "" : label;
        crystal.IsActive = LevelConfigScript.HasCollectable(level);
        crystal.Need<SpriteRenderer>().Color = DataStorage.IsCollectableCollected(level) ? Color.White : MapPieces.Shut;
    }
}
