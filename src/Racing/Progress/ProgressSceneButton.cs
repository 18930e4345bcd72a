namespace Pao.Racing;

/// <summary>The way to begin anew, for grown-ups: a long press, and a sum behind it. It comes once there is something to lose.</summary>
public sealed class ProgressSceneButton : Component
{
    const float LongPress = 1.2f;

    public int unlockRequirement = 100;
    public ParentsGate gate = null!;

    public void StartPress()
    {
        CallLater(nameof(ShowResetScene), LongPress);
        this.ScaleTo(0.8f, LongPress, Ease.OutQuad);
    }

    public void StopPress()
    {
        CancelCalls();
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    protected override void Start()
    {
        bool isNeeded = GeneralSettings.playerExperience >= MathF.Floor(unlockRequirement * GeneralSettings.unlockValueMultiplier);
        GameObject.IsActive = isNeeded && !GeneralSettings.disableExtras;
    }

    void ShowResetScene() => gate.Ask();
}
