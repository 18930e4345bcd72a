namespace Pao.Goos.Journey;

/// <summary>A level that was chosen on a map is uncovered like a film. All other ways are uncovered plainly.</summary>
public sealed class LevelStartObjectEnabled : Component
{
    public required GameObject letterboxBars;

    public void EnableLetterBoxBars() => Show(bars: true);

    public void DisableLetterBox() => Show(bars: false);

    protected override void Awake() => Need<BushTransition>().OnTransitionOutStarted += BeforeItOpens;

    /// <summary>Nobody leaves a level like a film.</summary>
    protected override void OnDisable() => DisableLetterBox();

    protected override void OnDestroy() => Need<BushTransition>().OnTransitionOutStarted -= BeforeItOpens;

    void BeforeItOpens()
    {
        if (LevelLoadAnimation.IsChosenOnMap) EnableLetterBoxBars();
        else DisableLetterBox();
    }

    void Show(bool bars)
    {
        letterboxBars.IsActive = bars;
        if (sideFadeObject != null) sideFadeObject.IsActive = false;
    }

    // No scene sets this.
    public GameObject? sideFadeObject;
}
