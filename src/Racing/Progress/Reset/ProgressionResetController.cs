namespace Pao.Racing;

/// <summary>Says what a reset will do, and wakes its button while the answer to a sum is right.</summary>
public sealed class ProgressionResetController : Component
{
    public int numeralMaximum = 10;

    /// <summary>It shows the sum.</summary>
    public required ParentsGate gate;

    public required Label questionLabel, candyAmountLabel;
    public required Dozing resetButton;

    SceneBehaviour Screen => field ??= GameObject.GetInParents<SceneBehaviour>()!;

    public void CheckAnswer()
    {
        if (gate.IsPassed) resetButton.EnableButton();
        else resetButton.DisableButton();
    }

    protected override void Start()
    {
        questionLabel.Text = World.Scenes.Find<LocalizationController>()!.GetResetQuestion();
        (gate.first, gate.second) = ((0, numeralMaximum - 1), (0, numeralMaximum - 1));
        (gate.format, gate.staysOpen) = ("{0} * {1} = ", true);
        gate.Ask();
        CheckAnswer();
        candyAmountLabel.Text = GeneralSettings.playerExperience.ToString();
    }

    protected override void FixedUpdate()
    {
        CheckAnswer();
        if (!Screen.isHidden || !gate.staysOpen) return;
        gate.staysOpen = false;
        gate.Leave();
    }
}
