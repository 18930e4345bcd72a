namespace Pao.Goos.Journey;

/// <summary>Tells the story page by page. It turns them by itself, or when the child does.</summary>
public sealed class IntroComicManager : Component
{
    public const float PageWidth = 20;

    const float transitionDuration = 1;

    /// <summary>Seconds of looking once a page was told.</summary>
    const float automaticPageSwitchDelay = 3;

    /// <summary>Beside what the pictures show.</summary>
    const float ButtonRight = 7.8f;

    public required GameKit kit;
    public required GameObject pageContainer;
    public List<GameObject> pages = [];

    /// <summary>What is told to each page.</summary>
    public required Clip[] audioClips;

    public required Clip giggle, turn;

    AudioSource audioSource = null!;
    int currentPageIndex;
    bool transitionActive;

    public void Begin() => Tell();

    public void OnNextButtonPress()
    {
        if (transitionActive) return;
        transitionActive = true;
        CancelCalls();
        audioSource.Stop();
        kit.HideButtons();
        if (currentPageIndex + 1 == pages.Count)
        {
            StartRoutine(LevelLoadAnimation.LoadLevelDelayed(LevelLoadAnimation.mainMenu));
            return;
        }
        currentPageIndex++;
        Sound.Play(turn);
        pageContainer.MoveTo(Axis.X, -currentPageIndex * PageWidth, transitionDuration, Ease.InOutSine).Then(this, nameof(ShowPage));
    }

    public void Tickle(GameObject piece)
    {
        Sound.Play(giggle);
        piece.PunchScale(0.12f, 0.6f);
    }

    protected override void Awake()
    {
        audioSource = GameObject.Add<AudioSource>();
        kit.next.LocalPosition += new Vector3(ButtonRight, 0, 0);
        kit.hand.Shows(() => kit.next.IsActive ? new Hint(kit.next) : null);
    }

    void ShowPage()
    {
        transitionActive = false;
        Tell();
    }

    void Tell()
    {
        Clip words = audioClips[currentPageIndex];
        audioSource.Clip = words;
        audioSource.Play();
        kit.next.IsActive = true;
        CallLater(nameof(OnNextButtonPress), words.Length + automaticPageSwitchDelay);
    }
}
