namespace Pao.Shell;

/// <summary>
/// Lets a child choose a level of a game: those it has completed and the next one. The game raises the number of completed levels, kept
/// under the game's name and <see cref="LevelsUnlocked"/>.
/// </summary>
public sealed class LevelController : Component
{
    public const string LevelsUnlocked = "_LevelsUnlocked";

    public string gameName = "", baseLevelName = "";

    /// <summary>Its children are the buttons. Each looks locked at first, and its first child is the place for its number.</summary>
    public required GameObject parentOfLevelButtons;

    public required Sprite buttonLockedSpr, buttonActiveSpr, buttonCompletedSpr;

    readonly List<Selectable> levelButtons = [];
    int unlockedLevels;

    /// <summary>Those of the level choice that was opened last.</summary>
    public static string GameName { get; private set; } = "";

    /// <inheritdoc cref="GameName"/>
    public static string BaseLevelName { get; private set; } = "";

    public void UnlockLevel(GameObject button)
    {
        button.Need<Selectable>().Interactable = true;
        Show(button, buttonActiveSpr);
    }

    public void CompleteLevel(GameObject button) => Show(button, buttonCompletedSpr);

    public void ResetProgress()
    {
        Preferences.SetInt(gameName + LevelsUnlocked, 0);
        foreach ((int level, Selectable button) in levelButtons.Index())
        {
            if (level == 0)
            {
                UnlockLevel(button.GameObject);
                continue;
            }
            Show(button.GameObject, buttonLockedSpr);
            button.Interactable = false;
        }
    }

    protected override void Start()
    {
        (GameName, BaseLevelName) = (gameName, baseLevelName);
        unlockedLevels = Preferences.GetInt(gameName + LevelsUnlocked);
        levelButtons.AddRange(parentOfLevelButtons.Children.Select(child => child.Need<Selectable>()));
        foreach ((int level, Selectable button) in levelButtons.Index())
        {
            if (level <= unlockedLevels) UnlockLevel(button.GameObject);
            if (level < unlockedLevels) CompleteLevel(button.GameObject);
            button.GameObject.Children[0].Need<Label>().Text = $"{level + 1}";
        }
    }

    static void Show(GameObject button, Sprite? sprite) => button.Need<Image>().Sprite = sprite;
}
