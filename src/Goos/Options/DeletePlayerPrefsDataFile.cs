namespace Pao.Goos;

/// <summary>Lets grown-ups empty what the child who plays has won. It says whose that is, and asks first.</summary>
public sealed class DeletePlayerPrefsDataFile : Component
{
    const string Warning =
        "Barnet med den här handduken har klarat {0:0} % av alla banor. Tryck en gång till, så börjar det om från början.";

    public Label targetText = null!;

    /// <summary>Only that of the child who plays is seen.</summary>
    public GameObject[] towels = [];

    bool hasWarned;

    /// <summary>A child's name for grown-ups, and how much it has won.</summary>
    public static string Describe(int slot) =>
        $"File {slot + 1}\n" + (Completion(slot) is > 0 and var share ? $"{MathF.Floor(share + 0.5f)}%" : "- %");

    public void DeleteSaveFile()
    {
        if (!hasWarned && ParentsPanelController.instance is { } panel && panel != null)
        {
            hasWarned = true;
            float share = Math.Max(0, Completion(PlayerPrefsDataFile.SaveSlot));
            panel.SetActive(ParentsPanelController.PanelSize.large, string.Format(null, Warning, share));
            return;
        }
        PlayerPrefsDataFile.DeleteSaveSlot();
        StartRoutine(LevelLoadAnimation.LoadWhenFree(LevelLoadAnimation.Map));
    }

    protected override void OnEnable()
    {
        hasWarned = false;
        targetText.Text = Describe(PlayerPrefsDataFile.SaveSlot);
        foreach ((int slot, GameObject towel) in towels.Index()) towel.IsActive = slot == PlayerPrefsDataFile.SaveSlot;
    }

    static float Completion(int slot) => PlayerPrefsDataFile.SaveCompletionPercentage(PlayerPrefsDataFile.Load(slot));
}
