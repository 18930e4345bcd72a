namespace Pao.Games.Gears;

/// <summary>
/// All machines that ever ran, and the next one, to choose from. Whoever comes for the first time begins without it.
/// </summary>
public sealed class MachineShelf : Component
{
    const int Columns = 4;

    const float Size = 0.47f, Across = 3.5f, Left = -4.65f, Feet = 4.12f, Answer = 0.5f;

    /// <summary>From a plank's top to the middle of its edge.</summary>
    const float EdgeDepth = 0.2f;

    static readonly Color ink = new(58, 42, 68);
    static readonly float[] planks = [0.02f, -4.55f];

    public List<GameObject> machines = [];
    public required Clip open, asleep;

    int? chosen;

    public static void Fill(SceneBuilder scene, Artwork wall, GameKit kit)
    {
        GameObject sheet = wall.Piece("sheet");
        sheet.IsActive = false;
        var shelf = scene.Add(new MachineShelf { open = scene.Sound("click"), asleep = scene.Sound("giggle") });
        foreach ((int i, Level level) in Level.All.Index())
        {
            var place = new Vector3(Left + i % Columns * Across, planks[i / Columns], 0);
            if (i > GP_GearEnd.Unlocked)
            {
                GameObject cover = sheet.Copy(sheet.Parent);
                (cover.LocalPosition, cover.IsActive) = (place, true);
                cover.OnTap(shelf, (s, c) => s.Disturb(c), cover);
                continue;
            }
            Artwork machine = scene.Draw($"machines/{level.Machine}.svg");
            (machine.LocalPosition, machine.LocalScale) = (place + new Vector3(0, Feet * Size, 0), new Vector3(Size));
            machine.Piece("rod").IsActive = false; // There is no wheel here for it to lead to.
            bool ran = i < GP_GearEnd.Unlocked;
            machine.Piece("surprise").IsActive = ran;
            if (machine.Has("before")) machine.Piece("before").IsActive = !ran;
            machine.GameObject.OnTap(shelf, (s, m) => s.Choose(m), machine.GameObject);
            shelf.machines.Add(machine.GameObject);
        }
        LevelController levels = AddNumbers(scene, shelf);
        ParentsGate gate = ParentsGate.Build(scene);
        gate.OnPassed.Add(levels, l => l.ResetProgress());
        gate.OnPassed.Add(shelf, s => s.BeginAnew());
        wall.Piece("grown-ups").ShrinkOnPress().OnTap(gate, g => g.Ask()).Add<OnlyTapped>();
        WallToy.Hang(scene);
        scene.Friend("rassel", 185, 1040);
        kit.hand.Shows(() => shelf.chosen is null ? new Hint(shelf.machines[GP_GearEnd.Unlocked % Level.All.Length]) : null);
    }

    /// <summary>A plate for each machine at the edge of its plank: what ran, what comes next, and what is asleep.</summary>
    static LevelController AddNumbers(SceneBuilder scene, MachineShelf shelf)
    {
        Sprite[] plates = [.. new[] { "locked", "active", "completed" }.Select(look => scene.Sprite("shelf.svg", "plate-" + look))];
        GameObject edge = scene.Add("numbers").Add<Canvas>().GameObject;
        for (int i = 0; i < Level.All.Length; i++)
        {
            GameObject plate = scene.Add("plate", edge);
            Image picture = plate.Add(new Image { Sprite = plates[0] });
            picture.SetNativeSize();
            var place = new Vector2(Left + i % Columns * Across, planks[i / Columns] - EdgeDepth);
            picture.Rect.AnchoredPosition = place * Screen.UnitsPerWorldUnit;
            plate.Add(new Button { Interactable = false });
            scene.Add("number", plate).Add(new Label { FontSize = 44, Color = ink, IsTouchTarget = false });
            if (i < shelf.machines.Count) plate.OnTap(shelf, (s, machine) => s.Choose(machine), shelf.machines[i]);
        }
        return scene.Add(new LevelController
        {
            gameName = GP_GearEnd.GameName,
            parentOfLevelButtons = edge,
            buttonLockedSpr = plates[0],
            buttonActiveSpr = plates[1],
            buttonCompletedSpr = plates[2],
        });
    }

    public void Choose(GameObject machine)
    {
        if (chosen is not null) return;
        chosen = machines.IndexOf(machine);
        Sound.Play(open);
        machine.PunchRotation(8, Answer);
        CallLater(nameof(Open), Answer);
    }

    public void Open()
    {
        GameFlow.GoTo<GearsScene>(chosen!.Value + 1);
        chosen = null;
    }

    public void BeginAnew() => GameFlow.GoTo<GearsScene>();

    public void Disturb(GameObject sheet)
    {
        Sound.Play(asleep);
        sheet.ShakeRotation(5, 0.6f);
    }
}
