namespace Pao.Racing;

/// <summary>The way to begin anew, for grown-ups: a long press. It pales as long as there is little to lose.</summary>
public sealed class ProgressSceneButton : ScreenButton
{
    const float LongPress = 1.2f;

    public int unlockRequirement = 100;
    public Color lockedColor = new(200, 180, 200);
    public bool isLocked;

    public void StartPress()
    {
        if (isLocked) return;
        CallLater(nameof(PressButton), LongPress);
        this.ScaleTo(0.8f, LongPress, Ease.OutQuad);
    }

    public void StopPress()
    {
        CancelCalls(nameof(PressButton));
        this.ScaleTo(1, 0.2f, Ease.OutBack);
    }

    protected override void Start()
    {
        GameObject.IsActive = !GeneralSettings.disableExtras;
        isLocked = GeneralSettings.playerExperience < UnlockController.GetMultipliedUnlockValue(unlockRequirement);
        Need<SpriteRenderer>().Color = isLocked ? lockedColor : Color.White;
    }
}
