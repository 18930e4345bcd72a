using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos.Journey;

/// <summary>A towel for each child of a family. The duck sits on that of the child who plays, and flies to whichever is tapped.</summary>
public sealed class Towels : Component
{
    const float FlightTime = 0.45f;
    const int LetterSize = 24;

    static readonly Vector3 raised = new(0, 0.38f, 0), underTowel = new(0, -1.98f, 0);

    public required GameObject[] towels;

    /// <summary>Under them, for grown-ups.</summary>
    public List<Label> names = [];
    public required GameObject duck;
    public required LevelSelectMenuScript menu;
    public required MapDoors doors;

    internal static void Build(SceneBuilder scene, MapPieces pieces, LevelSelectMenuScript menu, MapDoors doors)
    {
        Artwork sheet = Draw(scene, parent: null);
        sheet.LocalPosition = raised;
        sheet.GameObject.Add<OnlyTapped>(); // a swipe for the cards above may begin here, and must not call another child
        var family = sheet.GameObject.Add(new Towels
        {
            towels = Of(sheet),
            duck = sheet.Piece("duck"),
            menu = menu,
            doors = doors,
        });
        foreach (GameObject towel in family.towels)
        {
            towel.Add(new Sway { Degrees = 1.5f });
            towel.ShrinkOnPress().OnTap(family, (f, t) => f.Take(t), towel);
            family.names.Add(pieces.Write("", sheet.GameObject, towel.LocalPosition + underTowel, LetterSize));
        }
    }

    public static Artwork Draw(SceneBuilder scene, GameObject? parent) =>
        scene.Draw(AppFiles.PathOf("Goos", "Journey", "towels.svg"), parent);

    /// <summary>Of such a drawing, in the order of the children.</summary>
    public static GameObject[] Of(Artwork sheet) =>
        [.. Enumerable.Range(1, PlayerPrefsDataFile.saveSlotCount).Select(number => sheet.Piece($"towel-{number}"))];

    /// <summary>The whole garden becomes that child's.</summary>
    public void Take(GameObject towel)
    {
        int before = PlayerPrefsDataFile.SaveSlot;
        if (!menu.IsWalking && !doors.IsLeaving) PlayerPrefsDataFile.SaveSlot = Array.IndexOf(towels, towel);
        if (PlayerPrefsDataFile.SaveSlot == before)
        {
            doors.Tickle(towel);
            return;
        }
        Vector3 from = duck.Position, to = towel.Position;
        duck.MoveAlong([from, (from + to) / 2 + new Vector3(0, 1.2f, 0), to], FlightTime, Ease.InOutSine);
        doors.Splash(menu.goo);
        doors.GoTo(LevelMapScenes[State.WorldSelect]);
    }

    protected override void Start()
    {
        duck.Position = towels[PlayerPrefsDataFile.SaveSlot].Position;
        foreach ((int slot, Label name) in names.Index()) name.Text = DeletePlayerPrefsDataFile.Describe(slot);
    }
}
