namespace Pao.Shell;

/// <summary>
/// Slides the panel with the games in and out. The first time after each start it shows by itself that there is more to scroll to;
/// later it comes back to where the child has scrolled.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class MinigamePanelToggle : Component
{
    const string PlayedKey = "MenuScrollPlayed", PositionKey = "MenuScrollPos";
    const float SlideSeconds = 0.5f, PauseBeforeShow = 0.3f;

    public required GameObject infoPanel;

    /// <summary>What the button shows while the panel is hidden, and while it is there.</summary>
    public required GameObject infoIcon, closeIcon;

    public required Scrollbar scrollBar;
    public required Clip audioOpen, audioClose;

    /// <summary>Ends the demonstration when it is touched.</summary>
    public required GameObject animStopBtn;

    RectTransform trans = null!;
    Vector3 hidePos;
    Routine? demo;
    bool isOpen, isInteractable, animStopped;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Asks for the back key before the scene takes it for itself.</summary>
    public MinigamePanelToggle() => Order = -1;

    public static bool FirstTimeAnimPlayed
    {
        get => Preferences.GetInt(PlayedKey) == 1;
        set => Preferences.SetInt(PlayedKey, value ? 1 : 0);
    }

    public bool IsOpen => isOpen;

    public void ToggleCreditScreen()
    {
        if (!isInteractable) return;
        this.PunchScale(new Vector3(0.6f, 0.6f, 1), 0.5f).Named("PunchScale");
        isInteractable = false;
        if (isOpen) Hide();
        else Show();
    }

    public void StopFirstTimeAnim()
    {
        animStopped = true;
        if (animStopBtn != null) animStopBtn.Destroy();
    }

    public void ResetPosition()
    {
        trans.AnchoredPosition = new Vector2(hidePos.X, hidePos.Y);
        isOpen = false;
        StartRoutine(SwitchIcon(isShown: false, 0));
    }

    public void SavePosition() => Preferences.SetFloat(PositionKey, scrollBar.Value);

    public void LoadPosition() => scrollBar.Value = Preferences.GetFloat(PositionKey);

    protected override void Start()
    {
        trans = infoPanel.Rect!;
        hidePos = new Vector3(-trans.Size.X, 0, 0);
        scrollBar.Interactable = false;
        ResetPosition();
    }

    /// <summary>The back key sends it away. While it slides, a press does nothing, like one on the button.</summary>
    protected override void Update()
    {
        if ((isOpen || !isInteractable) && Input.TakeBack()) ToggleCreditScreen();
    }

    protected override void OnDisable()
    {
        if (isOpen) SavePosition();
    }

    void Show()
    {
        trans.MoveTo(Vector3.Zero, SlideSeconds, Ease.OutSine, Space.Local).Delay(PauseBeforeShow);
        isOpen = true;
        StartRoutine(SwitchIcon(isShown: true, SlideSeconds));
        Audio.PlayOneShot(audioOpen);
        if (FirstTimeAnimPlayed)
        {
            StopFirstTimeAnim();
            scrollBar.Interactable = true;
            LoadPosition();
        }
        else if (demo is null or { IsDone: true }) demo = StartRoutine(ShowTheWay());
    }

    void Hide()
    {
        trans.MoveTo(hidePos, SlideSeconds, Ease.OutSine, Space.Local);
        isOpen = false;
        StartRoutine(SwitchIcon(isShown: false, SlideSeconds));
        Audio.PlayOneShot(audioClose);
        SavePosition();
    }

    IEnumerator<Wait> SwitchIcon(bool isShown, float wait)
    {
        if (wait > 0) yield return Wait.Seconds(wait);
        infoIcon.IsActive = !isShown;
        closeIcon.IsActive = isShown;
        isInteractable = true;
    }

    /// <summary>From the far end of the row back to its beginning, faster and faster.</summary>
    IEnumerator<Wait> ShowTheWay()
    {
        const float growth = 1.01f;
        float speed = 0.2f;
        scrollBar.Value = 1;
        yield return Wait.Seconds(1);
        while (scrollBar.Value > 0 && !animStopped)
        {
            scrollBar.Value -= speed * Time.Delta;
            speed *= growth;
            yield return Wait.Frame;
        }
        FirstTimeAnimPlayed = true;
        StopFirstTimeAnim();
        scrollBar.Interactable = true;
    }
}
