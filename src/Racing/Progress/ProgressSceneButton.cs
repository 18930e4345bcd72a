namespace Pao.Racing;

/// <summary>The way to begin anew, for grown-ups: a long press. It pales as long as there is little to lose.</summary>
public sealed class ProgressSceneButton : ScreenButton
{
    const float LongPress = 1.2f, RevealTime = 2;

    public int unlockRequirement = 100;
    public Color lockedColor = new(200, 180, 200);
    public bool isLocked;

    /// <summary>The last race brought it: it lights up before the grown-ups' eyes.</summary>
    public required Clip unlockAudio;

    /// <summary>A template of what flies up then.</summary>
    public required GameObject unlockEffectPrefab;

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
        float needed = UnlockController.GetMultipliedUnlockValue(unlockRequirement);
        bool isEarned = GeneralSettings.playerExperience >= needed;
        bool isNew = isEarned && !GeneralSettings.unlockedReset && GeneralSettings.playerExperianceAtRaceStart < needed;
        SetLocked(!isEarned || isNew);
        if (!isNew) return;
        GeneralSettings.unlockedReset = true;
        CallLater(nameof(Reveal), RevealTime);
    }

    void Reveal()
    {
        SetLocked(false);
        Need<AudioSource>().PlayOneShot(unlockAudio);
        unlockEffectPrefab.ShowEffect(Position, GameObject);
        GameObject.PunchScale(0.25f, 0.8f);
    }

    void SetLocked(bool locked)
    {
        isLocked = locked;
        Need<SpriteRenderer>().Color = locked ? lockedColor : Color.White;
    }
}
