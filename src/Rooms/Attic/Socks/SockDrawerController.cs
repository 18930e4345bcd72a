namespace Pao.Rooms.Attic;

/// <summary>A drawer that rummages when it is tapped, and shows the next of its yellow socks.</summary>
[Requires(typeof(Animator))]
public sealed class SockDrawerController : Component
{
    const float TimeToFind = 1.5f, TimeToClose = 3, Growing = 0.5f, Shrinking = 0.2f;

    /// <summary>The socks, each with its picture below it, and what they say.</summary>
    public required List<GameObject> yellowSockHolders;
    public required List<Clip> yellowSockSounds;

    public required AudioSource yellowSockAudioSource, drawerSound;

    /// <summary>Three, for what is rummaged through.</summary>
    public required List<AudioSource> sockAudioSources;

    int clickCount;

    Animator Animator => field ??= Need<Animator>();

    public bool IsOpen { get; private set; }

    GameObject CurrYellowSock => yellowSockHolders[clickCount];

    public void TouchStart()
    {
        if (IsOpen) return;
        IsOpen = true;
        OpenDrawer();
        CallLater(nameof(ShowYellowSock), TimeToFind);
    }

    public void OpenDrawer()
    {
        Animator.Trigger("Open");
        CallLater(nameof(CloseDrawer), TimeToClose);
    }

    public void CloseDrawer()
    {
        HideYellowSock();
        Animator.Trigger("Close");
    }

    public void ShowYellowSock()
    {
        CurrYellowSock.LocalScale = new Vector3(1, 0, 1);
        ShowSprite(true);
        CurrYellowSock.ScaleTo(Vector3.One, Growing, Ease.OutBack);
        yellowSockAudioSource.Clip = yellowSockSounds[clickCount];
        yellowSockAudioSource.Play();
    }

    public void HideYellowSock() => CurrYellowSock.ScaleTo(Axis.Y, 0, Shrinking).Then(this, nameof(HideSockSprite));

    public void HideSockSprite()
    {
        ShowSprite(false);
        IsOpen = false;
        AddCount();
    }

    public void AddCount() => clickCount = (clickCount + 1) % yellowSockHolders.Count;

    public void playDrawerSound() => drawerSound.Play();

    public void PlaySockSound_1() => sockAudioSources[0].Play();

    public void PlaySockSound_2() => sockAudioSources[1].Play();

    public void PlaySockSound_3() => sockAudioSources[2].Play();

    /// <summary>Whoever comes back finds it shut.</summary>
    protected override void OnDisable()
    {
        if (!IsOpen) return;
        CancelCalls();
        CurrYellowSock.StopTweens();
        HideSockSprite();
    }

    void ShowSprite(bool isOn) => CurrYellowSock.Children[0].IsActive = isOn;
}
