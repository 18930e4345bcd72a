using Mox.Kaprio;
using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>
/// The way back for children who tap by accident: the first tap makes the button grow, and only a second one, while it shrinks again,
/// goes back. It shows itself only when there is somewhere to go back to.
/// </summary>
public sealed class BackButtonVerification : DebuggableMonoSingleReference<BackButtonVerification>
{
    const float GrowTime = 0.33f, PunchTime = 0.5f;

    /// <summary>How long the second tap may take, in seconds.</summary>
    public float countdownTime = 2;

    /// <summary>The part that changes its colour.</summary>
    public required GameObject buttonFace;

    /// <summary>Shown at rest, and while the button waits for the second tap.</summary>
    public required GameObject defaultSymbol, activeSymbol;

    public bool changeColors, tweenColorChange;
    public required Clip initialAudio, confirmedAudio;
    public Color defaultColor = Color.White, activeColor = Color.White, pressedColor = Color.White;

    bool pressedOnce, scaleUpRunning, punchScaleRunning;
    AudioSource? audioSource;
    Vector3 originalScale;

    public bool Visible
    {
        get => GameObject.IsActive;
        set => GameObject.IsActive = value;
    }

    public bool ShouldBeVisible => AppFlowManager.Instance is { CanGoBack: true };

    public void OnButtonClick()
    {
        if (!pressedOnce) Ask();
        else if (!scaleUpRunning && !punchScaleRunning) Confirm();
    }

    public Canvas GetCanvas() => GameObject.GetInParents<Canvas>()!.Root;

    public bool HitUI(Touch touch) => touch.HitCanvasUI(GetCanvas());

    public bool HitUI(Gesture pointer) => pointer.DidHitCanvasUI(GetCanvas());

    protected override void ReferenceAwake()
    {
        AppFlowManager.OnLoadingStart += FollowLoadingStart;
        AppFlowManager.OnLoadingEnd += FollowLoadingEnd;
        audioSource = Get<AudioSource>();
        originalScale = LocalScale;
    }

    protected override void OnEnable() => Reset();

    protected override void OnDestroy()
    {
        base.OnDestroy();
        AppFlowManager.OnLoadingStart -= FollowLoadingStart;
        AppFlowManager.OnLoadingEnd -= FollowLoadingEnd;
    }

    void FollowLoadingStart(AppFlowState? from, AppFlowState to) => Visible = from is not null && from != to;

    void FollowLoadingEnd(AppFlowState? from, AppFlowState to) => Visible = ShouldBeVisible;

    void Reset()
    {
        GameObject.StopTweens(withChildren: true);
        LocalScale = originalScale;
        pressedOnce = scaleUpRunning = punchScaleRunning = false;
        ShowSymbol(isActive: false);
        if (changeColors) Paint(defaultColor);
        Visible = ShouldBeVisible;
    }

    void Ask()
    {
        Play(initialAudio);
        scaleUpRunning = true;
        this.ScaleTo(new Vector3(2, 2, 1), GrowTime).InRealTime().Named("ScaleUp").Then(StartCountdown);
        if (changeColors) Paint(activeColor);
        ShowSymbol(isActive: true);
    }

    void StartCountdown()
    {
        pressedOnce = true;
        scaleUpRunning = false;
        this.ScaleTo(originalScale, countdownTime, Ease.Linear).InRealTime().Named("StartCountdown").Then(Reset);
        if (tweenColorChange)
            buttonFace.TweenValue(activeColor, defaultColor, countdownTime, Paint, Ease.Linear).InRealTime().Named("UpdateColor");
    }

    void Confirm()
    {
        Play(confirmedAudio);
        punchScaleRunning = true;
        // The running countdown must neither reset the button nor paint over the colour that answers the tap.
        GameObject.StopTweens(withChildren: true);
        LocalScale = originalScale;
        this.PunchScale(new Vector3(0.6f, 0.6f, 1), PunchTime).InRealTime().Named("PunchScale").Then(Reset);
        if (changeColors) Paint(pressedColor);
        if (AppFlowManager.Instance is { IsLoading: false } flow) flow.Back();
    }

    void ShowSymbol(bool isActive)
    {
        defaultSymbol.IsActive = !isActive;
        activeSymbol.IsActive = isActive;
    }

    void Play(Clip? clip)
    {
        if (audioSource != null) audioSource.PlayOneShot(clip);
    }

    void Paint(Color color)
    {
        if (buttonFace.Get<Image>() is { } face) face.Color = color;
    }
}
