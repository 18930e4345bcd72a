namespace Pao.Goos.Journey;

/// <summary>What lies behind the parents' gate: music, sounds, and beginning the whole game anew.</summary>
public sealed class GrownUps : Component
{
    static readonly Vector3 onLetter = new(4.6f, 2.5f, 0), underBin = new(3, -1.55f, 0);

    public GameObject soundsOff = null!;

    static float SoundVolume => Preferences.GetFloat(MusicControl.Sounds, 1);

    public void Open()
    {
        GameObject.IsActive = true;
        ShowState();
    }

    public void Close() => GameObject.IsActive = false;

    public void ToggleSounds()
    {
        Preferences.SetFloat(MusicControl.Sounds, SoundVolume > 0 ? 0 : 1);
        MusicControl.UpdateAudioListenerVolume();
        ShowState();
    }

    internal static void Build(SceneBuilder scene, GameKit kit)
    {
        Artwork sheet = scene.Draw("grown-ups.svg", kit.GameObject);
        GameObject letter = sheet.Piece("letter"), off = sheet.Piece("off");
        var options = letter.Add<GrownUps>();
        letter.OnTap(options, o => o.Close()).Add<AndroidButtonListener>();
        options.soundsOff = Off("sounds");
        GameObject musicOff = Off("music");
        sheet.Piece("music").AddOnTap<BooleanPreference>(p => p.Toggle(), p => (p.key, p.toggle) = (MusicControl.Muted, musicOff));
        sheet.Piece("sounds").OnTap(options, o => o.ToggleSounds());
        Button("anew").AddOnTap<DeletePlayerPrefsDataFile>(d => d.DeleteSaveFile(), d =>
        {
            Artwork family = scene.Draw("towels.svg", letter);
            foreach (GameObject piece in family.GameObject.Children) piece.IsActive = false;
            d.towels = [.. Enumerable.Range(1, PlayerPrefsDataFile.saveSlotCount).Select(number => family.Piece($"towel-{number}"))];
            foreach (GameObject towel in d.towels) (towel.LocalPosition, towel.LocalScale) = (onLetter, new Vector3(0.75f));
            d.targetText = scene.Number(letter, underBin, 40);
            d.targetText.Color = new Color(0x3A, 0x2A, 0x44);
        });
        letter.IsActive = off.IsActive = false;

        ParentsGate gate = ParentsGate.Build(scene);
        gate.OnPassed.Add(options, o => o.Open());
        sheet.Piece("lock").ShrinkOnPress().OnTap(gate, g => g.Ask());

        GameObject Off(string piece)
        {
            GameObject sign = off.Copy(Button(piece));
            sign.LocalPosition = Vector3.Zero;
            return sign;
        }

        GameObject Button(string piece)
        {
            sheet.Piece(piece).SetParent(letter);
            return sheet.Piece(piece).ShrinkOnPress();
        }
    }

    void ShowState() => soundsOff.IsActive = SoundVolume == 0;
}
