namespace Pao.Goos;

/// <summary>Lets grown-ups empty what the child who plays has won. It says whose that is, and asks first.</summary>
public sealed class DeletePlayerPrefsDataFile : Component
{
    const string Warning = "Barnet med den här handduken har klarat {0:0} % av alla banor.\n\n"
        + "Tryck en gång till på papperskorgen, så börjar det om från början.";

    public required Label targetText, question;

    /// <summary>Lies beside the bin with the question on it.</summary>
    public required GameObject note;

    /// <summary>Only that of the child who plays is seen.</summary>
    public required GameObject[] towels;

    /// <summary>A child's name for grown-ups, and how much it has won.</summary>
    public static string Describe(int slot) =>
        $"File {slot + 1}\n" + (Completion(slot) is > 0 and var share ? $"{MathF.Floor(share + 0.5f)}%" : "- %");

    public void DeleteSaveFile()
    {
        if (!note.IsActive)
        {
            note.IsActive = true;
            note.ScaleFrom(0.3f, 0.4f, Ease.OutBack);
            question.Text = string.Format(null, Warning, Math.Max(0, Completion(PlayerPrefsDataFile.SaveSlot)));
            return;
        }
        PlayerPrefsDataFile.DeleteSaveSlot();
        StartRoutine(LevelLoadAnimation.LoadLevelDelayed(LevelLoadAnimation.mainMenu));
    }

    public void Keep() => note.IsActive = false;

    protected override void OnEnable()
    {
        Keep();
        targetText.Text = Describe(PlayerPrefsDataFile.SaveSlot);
        foreach ((int slot, GameObject towel) in towels.Index()) towel.IsActive = slot == PlayerPrefsDataFile.SaveSlot;
    }

    static float Completion(int slot) => PlayerPrefsDataFile.SaveCompletionPercentage(PlayerPrefsDataFile.Load(slot));
}
