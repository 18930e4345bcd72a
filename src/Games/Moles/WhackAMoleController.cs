namespace Pao.Games.Moles;

/// <summary>Lets moles come up for as long as a game lasts: faster with each hit, slower with each that was missed.</summary>
[Requires(typeof(AudioSource))]
public sealed class WhackAMoleController : Component
{
    /// <summary>Until another mole is tried when the first was up already.</summary>
    const float Soon = 0.01f;

    const float TimeToHide = 1.5f, TimeToBegin = 0.5f, TimeToListen = 1, WayToEnd = 6, WayBack = 2;

    /// <summary>The camera is nearly there by then.</summary>
    const float UntilCount = 3;

    /// <summary>Seconds.</summary>
    public float minTimeBetweenMoles = 0.6f, maxTimeBetweenMoles = 1.4f, hardeningBetweenMoles = 0.05f, timeMoleStaysUp = 3.5f;

    /// <summary>How many times more a miss slows the game down than a hit makes it faster.</summary>
    public float easingMultiplier = 2;

    public int gameTime = 45;
    public required Sprite[] moleSprites;

    /// <summary>Shown one after the other.</summary>
    public required GameObject[] countdownNumbers;

    public required Clip endSound, countDownSound, countDownEndSound;
    public required FillingClock clock;
    public WhackAMoleEnd end = null!;

    /// <summary>Where every second game ends.</summary>
    public WhackAMoleEndOLD shop = null!;

    /// <summary>The middle of the place where the others end.</summary>
    public required GameObject playAgainButton;

    /// <summary>The counting at the end.</summary>
    public Routine? endCo;

    readonly Queue<Sprite> moleSpritesQ = [];
    Mole[] moles = [];
    Vector3 cameraStartPos;
    float timeToMole;
    int games;

    AudioSource Audio => field ??= Need<AudioSource>();

    public int Hits { get; private set; }

    public bool GameplayRunning { get; private set; }

    /// <summary>The seconds left; -1 after the end.</summary>
    public float CurrentGameTime { get; private set; }

    public float TimeBetweenMoles { get; set; }

    /// <summary>The one that this game leads to.</summary>
    public GameObject ButtonAtEnd => EndsInShop ? shop.playAgainButton : playAgainButton;

    bool EndsInShop => games % 2 == 0;

    public Sprite? GetAvailableSprite() => moleSpritesQ.TryDequeue(out Sprite? face) ? face : null;

    public void ReturnUsedSprite(Sprite? face)
    {
        if (face is not null && !moleSpritesQ.Contains(face)) moleSpritesQ.Enqueue(face);
    }

    public void PlayAgain()
    {
        Camera.Main!.MoveTo(cameraStartPos, WayBack, Ease.InOutSine);
        if (EndsInShop) shop.ClearRows();
        ResetGame();
        Log.Info("clicked play agian");
        end.ClearEnd();
        LogMoles();
    }

    public void ResetGame()
    {
        foreach (Mole mole in moles)
        {
            mole.GameObject.IsActive = true;
            mole.LocalPosition = mole.undergroundPos;
            mole.goDownTimer = timeMoleStaysUp;
        }
        Hits = 0;
        games++;
        TimeBetweenMoles = maxTimeBetweenMoles;
        StartRoutine(StartGame());
    }

    internal void NoteHit()
    {
        if (TimeBetweenMoles > minTimeBetweenMoles) TimeBetweenMoles -= hardeningBetweenMoles;
        Hits++;
    }

    internal void NoteMiss()
    {
        if (TimeBetweenMoles < maxTimeBetweenMoles) TimeBetweenMoles += hardeningBetweenMoles * easingMultiplier;
    }

    /// <summary>One that a child could hit now.</summary>
    internal Mole? FindUp() => GameplayRunning ? Array.Find(moles, mole => !mole.IsDown) : null;

    protected override void Start()
    {
        moles = [.. GameObject.Children.Select(hole => hole.Find("Mole")!.Need<Mole>())];
        LogMoles();
        foreach (Sprite face in moleSprites) moleSpritesQ.Enqueue(face);
        cameraStartPos = Camera.Main!.Position;
        clock.GameTime = gameTime;
        ResetGame();
    }

    protected override void Update()
    {
        if (!GameplayRunning) return;
        timeToMole -= Time.Delta;
        if (timeToMole <= 0)
        {
            Mole mole = Chance.Pick(moles);
            timeToMole = mole.IsDown ? TimeBetweenMoles : Soon;
            if (mole.IsDown) mole.GoUpground();
        }
        if (CurrentGameTime <= 0) StartRoutine(LosingGame());
    }

    IEnumerator<Wait> StartGame()
    {
        foreach (Mole mole in moles) mole.GoUnderground(wasMiss: false);
        yield return Wait.Seconds(TimeToHide);

        Audio.PlayOneShot(countDownSound);
        foreach (GameObject number in countdownNumbers)
        {
            number.IsActive = true;
            number.ScaleFrom(0.3f, 0.5f, Ease.OutBack);
            yield return Wait.Seconds(1);
            number.IsActive = false;
        }
        Audio.PlayOneShot(countDownEndSound);
        yield return Wait.Seconds(TimeToBegin);

        GameplayRunning = true;
        (CurrentGameTime, timeToMole) = (gameTime, 0);
        StartRoutine(UpdateGameTime());
        clock.StartClock();
    }

    IEnumerator<Wait> UpdateGameTime()
    {
        for (bool isOver = false; !isOver; CurrentGameTime--)
        {
            yield return Wait.Seconds(1);
            isOver = CurrentGameTime <= 0;
        }
    }

    IEnumerator<Wait> LosingGame()
    {
        GameplayRunning = false;
        foreach (Mole mole in moles) mole.GameObject.IsActive = false;
        Audio.PlayOneShot(endSound);
        yield return Wait.Seconds(TimeToListen);

        Vector3 stage = ButtonAtEnd.Position;
        Camera.Main!.MoveTo(new Vector3(stage.X, stage.Y, cameraStartPos.Z), WayToEnd, Ease.InOutSine);
        // The curtain waits for somebody to see it.
        if (EndsInShop) yield return Wait.Seconds(WayToEnd * 3 / 4);
        endCo = StartRoutine(EndsInShop ? shop.CountHits(UntilCount) : end.CountHits(UntilCount));
    }

    void LogMoles() => Log.Info($"Total moles in scene: {moles.Length}");
}
