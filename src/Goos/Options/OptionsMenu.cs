using System.Globalization;
using Pao.Goos.Journey;

namespace Pao.Goos;

/// <summary>The letter behind the parents' gate: how loud and smooth the game is, whose progress begins anew, and the way out.</summary>
[Requires(typeof(AnimateToCenter))]
public sealed class OptionsMenu : Component
{
    const float Step = 0.1f, Folded = 0.05f;

    static readonly Vector3 onEdge = new(4.4f, 3.95f, 0), underBin = new(4.4f, -0.55f, 0), onDialog = new(0, 1.15f, 0);
    static readonly Vector2 noteText = new(700, 520);
    static readonly Color ink = new(0x3A, 0x2A, 0x44);

    static readonly string folder = AppFiles.PathOf("Goos", "Options");

    public required MenuSfxScript sfxScript;

    /// <summary>It flies out of the lock, and back into it.</summary>
    public void Open()
    {
        if (GameObject.IsActive) return;
        GameObject.IsActive = true;
        sfxScript.PlayOkSound();
        Need<AnimateToCenter>().StartMovement();
    }

    public void Close()
    {
        sfxScript.PlayBackOptionSound();
        Need<AnimateToCenter>().StartBackwards().Then(this, nameof(PutAway));
    }

    void PutAway() => GameObject.IsActive = false;

    /// <summary>The map shows at once who is awake now.</summary>
    public void ShowMapAnew() => StartRoutine(LevelLoadAnimation.LoadLevelDelayed(LevelLoadAnimation.mainMenu));

    internal static void Build(SceneBuilder scene, GameKit kit, MenuSfxScript sfxScript)
    {
        Artwork sheet = scene.Draw(Path.Combine(folder, "options-menu.svg"), kit.GameObject);
        sheet.GameObject.Add<OnlyTapped>(); // who slides past a knob doesn't fold the letter
        AddSnail(sheet);
        GameObject letter = sheet.Piece("letter"), veil = sheet.Piece("veil"), off = sheet.Piece("off");
        letter.Add(new AnimateToCenter { front = sheet.GameObject, blocker = veil });
        var options = letter.Add(new OptionsMenu { sfxScript = sfxScript });
        veil.OnTap(options, o => o.Close());
        letter.OnTap(options, o => o.Close()).Add<AndroidButtonListener>();
        AddLoudness(sheet);
        AddPictures(scene, sheet);
        off.SetParent(Button(sheet, "music"));
        off.LocalPosition = Vector3.Zero;
        sheet.Piece("music").AddOnTap(new BooleanPreference { key = MusicControl.Muted, toggle = off }, p => p.Toggle());
        Button(sheet, "quit").AddOnTap<ApplicationClosingScript>(a => a.ApplicationQuit());
        AddBin(scene, sheet);
        AddDeveloperDialog(scene, sheet, options);
        (letter.Position, letter.LocalScale) = (sheet.Piece("lock").Position, new Vector3(Folded));
        letter.IsActive = veil.IsActive = false;

        ParentsGate gate = ParentsGate.Build(scene);
        gate.OnPassed.Add(options, o => o.Open());
        sheet.Piece("lock").ShrinkOnPress().OnTap(gate, g => g.Ask());
    }

    static GameObject Button(Artwork sheet, string piece)
    {
        sheet.Piece(piece).SetParent(sheet.Piece("letter"));
        return sheet.Piece(piece).ShrinkOnPress();
    }

    static void AddSnail(Artwork sheet)
    {
        GameObject snail = sheet.Piece("snail");
        var volume = snail.AddOnTap<VolumeControl>(v => v.Tickle());
        snail.OnDrag(volume, (v, finger) => v.Push(finger));
    }

    static void AddLoudness(Artwork sheet)
    {
        GameObject rail = sheet.Piece("rail"), knob = sheet.Piece("knob");
        rail.SetParent(sheet.Piece("letter"));
        knob.SetParent(rail);
        rail.Add<RectTransform>(r => r.Size = new Vector2(2.8f, 1));
        rail.Add(new TouchArea { Area = new RectF(-1.4f, -0.5f, 2.8f, 1) });
        var bar = rail.Add<Scrollbar>(b => (b.Handle, b.Size) = (knob.Add<RectTransform>(), 0.3f));
        var controller = rail.Add(new ScrollbarController { propertyName = MusicControl.Sounds, scrollbar = bar });
        controller.OnUpdated.Add(controller, _ => MusicControl.UpdateAudioListenerVolume());
        Button(sheet, "quieter").OnTap(controller, (c, amount) => c.AddToValue(amount), -Step);
        Button(sheet, "louder").OnTap(controller, (c, amount) => c.AddToValue(amount), Step);
    }

    static void AddPictures(SceneBuilder scene, Artwork sheet)
    {
        GameObject film = sheet.Piece("film"), painting = sheet.Piece("painting");
        string[] rates = [.. SetFramerateScript.Rates.Select(rate => rate.ToString(CultureInfo.InvariantCulture))];
        Choice(scene, sheet, film, SetFramerateScript.Key, rates, "fewer", "more")
            .OnValueChanged.Add(film.Add<SetFramerateScript>(), (f, choice) => f.SetFramerate(choice));
        Choice(scene, sheet, painting, SetQualityScript.Key, ["1", "2"], "coarser", "finer")
            .OnValueChanged.Add(painting.Add<SetQualityScript>(), (p, level) => p.SetQuality(level));
    }

    static SidewaysSelection Choice(
        SceneBuilder scene, Artwork sheet, GameObject plate, string key, string[] options, string before, string after)
    {
        plate.SetParent(sheet.Piece("letter"));
        Label label = scene.Number(plate, Vector3.Zero, 64);
        label.Outline = 8;
        var selection = plate.Add(new SidewaysSelection { options = options, label = label });
        plate.Add(new ToggleController { key = key });
        Button(sheet, before).OnTap(selection, s => s.MoveLeft());
        Button(sheet, after).OnTap(selection, s => s.MoveRight());
        return selection;
    }

    static void AddBin(SceneBuilder scene, Artwork sheet)
    {
        GameObject letter = sheet.Piece("letter");
        Artwork family = Towels.Draw(scene, letter);
        foreach (GameObject piece in family.GameObject.Children) piece.IsActive = false;
        GameObject[] towels = Towels.Of(family);
        foreach (GameObject towel in towels) (towel.LocalPosition, towel.LocalScale) = (onEdge, new Vector3(0.8f));
        Label name = scene.Number(letter, underBin, 40);
        name.Color = ink;
        GameObject note = sheet.Piece("note");
        note.SetParent(letter);
        Label question = scene.Number(note, Vector3.Zero, 54);
        (question.Color, question.Rect.Size) = (ink, noteText);
        var bin = Button(sheet, "anew").AddOnTap(new DeletePlayerPrefsDataFile
        {
            towels = towels,
            targetText = name,
            note = note,
            question = question,
        }, d => d.DeleteSaveFile());
        note.OnTap(bin, b => b.Keep()).Add<AndroidButtonListener>();
    }

    static void AddDeveloperDialog(SceneBuilder scene, Artwork sheet, OptionsMenu options)
    {
        GameObject dialog = sheet.Piece("dialog"), asleep = sheet.Piece("asleep"), awake = sheet.Piece("awake");
        var counter = Button(sheet, "seal").AddOnTap(new DevModeButtonCounter { devModeDialog = dialog }, c => c.AddCount());
        dialog.SetParent(options.GameObject);
        dialog.OnTap(counter, c => c.Close()).Add<AndroidButtonListener>();
        asleep.SetParent(dialog);
        awake.SetParent(asleep);
        asleep.ShrinkOnPress().AddOnTap(new BooleanPreference { key = DataStorage.Developer, toggle = awake }, p => p.Toggle())
            .OnChanged.Add(options, o => o.ShowMapAnew());
        Label name = scene.Number(dialog, onDialog, 60);
        (name.Text, name.Color) = (DataStorage.Developer, ink);
        dialog.IsActive = false;
    }
}
