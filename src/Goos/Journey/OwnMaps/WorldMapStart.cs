namespace Pao.Goos.Journey;

/// <summary>Begins where the world was played last.</summary>
public sealed class WorldMapStart : Component
{
    public required LevelSelectMenuScript menu;
    public required GameKit kit;
    public required MapDoors doors;
    public required LevelMapScript eye;

    LevelStone? Next => MapHints.Next(menu.buttons.Select(StoneOf), StoneOf(menu.selectedLevelButton));

    protected override void Awake() => DataStorage.CheckFollowerUnlocks();

    protected override void Start()
    {
        string last = DataStorage.GetLastLoadedLevel(LevelConfigScript.GetWorldFromLevelName(menu.buttons[0].GameObject.Name));
        menu.Place(menu.buttons.Find(button => button.GameObject.Name == last) ?? menu.buttons[0]);
        eye.LookAt(menu.goo.Position);
        kit.hand.Shows(() => !doors.IsLeaving && Next is { } next ? MapHints.To(next) : null);
        UnlockFollowingLevels();
    }

    void UnlockFollowingLevels()
    {
        string passed = DataStorage.GetLastLevelPassedButNotOnMap();
        LevelNumbersLine[] opened =
            [.. menu.buttons.SelectMany(b => b.levelNumbersLines.Where(line => line.from == b && b.GameObject.Name == passed))];
        if (opened.Length == 0) return;
        StartRoutine(OpeningWays.Show([.. opened.Select(line => line.dots)],
            [.. opened.Select(line => StoneOf((LevelButton)line.to))], menu.sfxScript));
    }

    static LevelStone StoneOf(LevelButton button) => ((StoneButton)button).stone;
}
