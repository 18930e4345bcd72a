namespace Pao.Games.UpsideDown;

/// <summary>A row of stars along the ceiling: one shines for each thing that was picked up. Or numbers, for whoever reads them.</summary>
public sealed class EndlessRunnerUI : Component
{
    public static EndlessRunnerUI instance = null!;

    public required Image[] UIScoresImages;

    /// <summary>Of a star that does not shine.</summary>
    public Color initColor;

    public bool useAltScoreDisplay;
    public Label? scoreText, maxScoreText;

    public void Light(int index, bool isLit)
    {
        UIScoresImages[index].Color = isLit ? Color.White : initColor;
        UIScoresImages[index].Need<Animator>().Enabled = isLit;
    }

    protected override void Awake()
    {
        instance = this;
        for (int i = 0; i < UIScoresImages.Length; i++) Light(i, isLit: false);
    }

    protected override void Update()
    {
        if (!useAltScoreDisplay) return;
        scoreText!.Text = $"{EndlessRunnerController.instance.score}";
        maxScoreText!.Text = $"/{EndlessRunnerController.instance.maxScore}";
    }
}
