namespace Pao.Goos.Journey;

/// <summary>Begins where the world was played last.</summary>
public sealed class WorldMapStart : Component
{
    public required LevelSelectMenuScript menu;
    public required GameKit kit;
    public required MapDoors doors;
    public required LevelMapScript eye;

    /// <summary>As in the book: another way for whoever comes back without having won.</summary>
    LevelButton? Next => menu.buttons.Find(b => IsWaiting(b) && b != menu.selectedLevelButton) ?? menu.buttons.Find(IsWaiting);

    protected override void Awake() => DataStorage.CheckFollowerUnlocks();

    protected override void Start()
    {
        string last = DataStorage.GetLastLoadedLevel(LevelConfigScript.GetWorldFromLevelName(menu.buttons[0].GameObject.Name));
        menu.Place(menu.buttons.Find(button => button.GameObject.Name == last) ?? menu.buttons[0]);
        eye.LookAt(menu.goo.Position);
        kit.hand.Shows(() => !doors.IsLeaving && Next is { } next ? new Hint(next.GameObject) : null);
        UnlockFollowingLevels();
    }

    void UnlockFollowingLevels()
    {
        string passed = DataStorage.GetLastLevelPassedButNotOnMap();
        LevelNumbersLine[] opened =
            [.. menu.buttons.SelectMany(b => b.levelNumbersLines.Where(line => line.from == b && b.GameObject.Name == passed))];
        if (opened.Length == 0) return;
        StartRoutine(OpeningWays.Show([.. opened.Select(line => line.dots)],
            [.. opened.Select(line => ((StoneButton)line.to).stone)], menu.sfxScript));
    }

    static bool IsWaiting(LevelButton button) => button.levelActive && !button.IsPassed
        && Screen.Bounds.Contains(Camera.Main!.WorldToScreen(button.Position).ToVector2());
}
