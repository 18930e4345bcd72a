namespace Pao.Goos.Journey;

/// <summary>What lies behind the parents' gate: music, sounds, and beginning the whole game anew.</summary>
public sealed class GrownUps : Component
{
    const string Warning = "Ni har klarat {0:0} % av alla banor. Tryck en gång till, så somnar de och spelet börjar om från början.";

    public GameObject soundsOff = null!;

    bool hasWarned;

    public void Open()
    {
        GameObject.IsActive = true;
        hasWarned = false;
        ShowState();
    }

    public void Close() => GameObject.IsActive = false;

    public void ApplyMusic() => MusicControl.SetLoudness(1);

    public void ToggleSounds()
    {
        MusicControl.SoundVolume = MusicControl.SoundVolume > 0 ? 0 : 1;
        ShowState();
    }

    /// <summary>Asks first.</summary>
    public void BeginAnew()
    {
        if (!hasWarned && ParentsPanelController.instance is { } panel && panel != null)
        {
            hasWarned = true;
            panel.SetActive(ParentsPanelController.PanelSize.large, string.Format(null, Warning, DataStorage.CompletionPercentage));
            return;
        }
        DataStorage.ClearGameData();
        LevelLoadAnimation.LoadLevel(LevelLoadAnimation.Map);
    }

    internal static void Build(SceneBuilder scene, GameKit kit)
    {
        Artwork sheet = scene.Draw("grown-ups.svg", kit.GameObject);
        GameObject letter = sheet.Piece("letter"), off = sheet.Piece("off");
        var options = letter.Add<GrownUps>();
        letter.OnTap(options, o => o.Close()).Add<AndroidButtonListener>();
        options.soundsOff = Off("sounds");
        GameObject musicOff = Off("music");
        sheet.Piece("music").AddOnTap<BooleanPreference>(p => p.Toggle(), p => (p.key, p.toggle) = (MusicControl.Muted, musicOff))
            .OnChanged.Add(options, o => o.ApplyMusic());
        sheet.Piece("sounds").OnTap(options, o => o.ToggleSounds());
        Button("anew").OnTap(options, o => o.BeginAnew());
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

    void ShowState() => soundsOff.IsActive = MusicControl.SoundVolume == 0;
}
