namespace Pao.Goos.Journey;

/// <summary>The road through all worlds, and the pram that rolls along it to the level that a child has chosen.</summary>
public sealed class LevelMapManagerScript : Component
{
    const float WalkTime = 2.4f, WaitTime = 1.5f, HigherEachTime = 0.2f;

    public const float PramSize = 0.62f;

    /// <summary>The pram stands on the stone's head, so that this can still be tapped.</summary>
    static readonly Vector3 onTop = new(0, 0.62f, 0);

    public GameKit kit = null!;
    public SoundShelf sounds = null!;
    public MapScroller scroller = null!;
    public GameObject playerIndicator = null!;

    /// <summary>In the order of the road.</summary>
    public List<LevelMapButtonScript> buttons = [];

    LevelMapButtonScript here = null!;
    AudioSource plops = null!;
    bool levelChosen;

    /// <summary>The one to play next.</summary>
    public LevelMapButtonScript? Next => buttons.Find(b => b.IsUnlocked && !b.IsPassed);

    public bool IsWorldOpen(LevelConfigScript.State world) =>
        buttons.Exists(b => b.IsUnlocked && LevelConfigScript.GetWorldFromLevelName(b.levelName) == world);

    public void LevelChosen(LevelMapButtonScript target)
    {
        if (levelChosen) return;
        levelChosen = true;
        Play("choose-level");
        StartRoutine(GoTo(target));
    }

    /// <summary>What was passed since the last visit opens the next level, where everybody can see it.</summary>
    public void ShowWhatOpens()
    {
        string passed = DataStorage.GetLastLevelPassedButNotOnMap();
        if (passed == "" || LevelConfigScript.GetNextLevel(passed) is not { } next) return;
        DataStorage.ClearLastLevelPassedButNotOnMap();
        StartRoutine(Button(passed)!.OpenFollower(Button(next)!));
    }

    public void Play(string sound) => Sound.Play(sounds.Find(sound));

    public void PlayPlop()
    {
        plops.PlayOneShot(sounds.Find("plop"));
        plops.Pitch += HigherEachTime;
    }

    /// <summary>Whoever taps the pram wants to go in where it stands.</summary>
    public void Honk()
    {
        Play("honk");
        playerIndicator.PunchRotation(10, 0.7f);
        LevelChosen(here);
    }

    /// <summary>Nothing to solve there.</summary>
    public void PlayInMeadow() => LevelLoadAnimation.LoadLevel("goo_meadow");

    public void Tickle(GameObject sleeper)
    {
        Play("yawn");
        sleeper.PunchRotation(7, 0.9f);
    }

    protected override void Awake() => plops = GameObject.Add<AudioSource>();

    protected override void Start()
    {
        OpenWhatFollows();
        here = Button(DataStorage.GetLastLoadedLevel()) ?? Button(LevelConfigScript.FirstLevel)!;
        playerIndicator.LocalPosition = here.LocalPosition + onTop;
        scroller.LookAt(here.LocalPosition.X);
        kit.hand.Shows(() => !levelChosen && Next is { } next ? new Hint(next.GameObject) : null);
    }

    /// <summary>Also levels that were built after the one before them was passed.</summary>
    void OpenWhatFollows()
    {
        string waiting = DataStorage.GetLastLevelPassedButNotOnMap();
        foreach (LevelMapButtonScript button in buttons)
        {
            bool isOpen = button.IsPassed && button.levelName != waiting;
            button.ShowWay(isOpen);
            if (!button.IsPassed || LevelConfigScript.GetNextLevel(button.levelName) is not { } next) continue;
            DataStorage.UnlockLevel(next);
            if (isOpen) Button(next)!.SetButtonState();
        }
    }

    LevelMapButtonScript? Button(string level) => buttons.Find(b => b.levelName == level);

    IEnumerator<Wait> GoTo(LevelMapButtonScript target)
    {
        if (target == here) yield return Wait.Seconds(WaitTime);
        else
        {
            int from = buttons.IndexOf(here), to = buttons.IndexOf(target), step = Math.Sign(to - from);
            Vector3[] way = [.. Enumerable.Range(0, Math.Abs(to - from) + 1).Select(i => buttons[from + i * step].Position + onTop)];
            playerIndicator.LocalScale = new Vector3(step, 1, 1) * PramSize;
            playerIndicator.Need<AnimationPlayer>().Play(Pram.Roll.Name);
            scroller.Follow(playerIndicator);
            yield return Wait.For(playerIndicator.MoveAlong(way, WalkTime, Ease.InOutSine));
        }
        LevelLoadAnimation.LoadLevel(target.levelName);
    }
}
