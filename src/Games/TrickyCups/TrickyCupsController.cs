using Mox.Kaprio;
using Mox.Kaprio.Analytics;

namespace Pao.Games.TrickyCups;

/// <summary>Shuffles the cups, a little faster after each ball that was found. A wrong cup brings the first round back.</summary>
[Requires(typeof(AudioSource))]
public sealed class TrickyCupsController : MonoSingleReference<TrickyCupsController>
{
    const float TimeToPeek = 3, TimeToLook = 0.5f;

    /// <summary>In swaps: from the start of one to the start of the next.</summary>
    const float Pause = 1.2f;

    const float Faster = 0.05f, Fastest = 0.3f;

    public List<TrickyCup> cups = [];
    public bool isShuffling;
    public required Clip shuffleAudio, leafsAudio, foundAudio, emptyAudio;
    public List<TrickyCup> cupsCopy = [];
    public int _cupAmount;
    public int _switchTimes = 3;
    public bool _firstTime = true;
    public TrickyCup? _activeCup;

    /// <summary>It lies under no cup, so nobody who looks is wrong.</summary>
    public bool isBallAway;

    public AudioSource audioSource => field ??= Need<AudioSource>();

    public static bool IsPaused { get; private set; }

    /// <summary>Of the first round, in seconds.</summary>
    public float SwapTime { get; set; } = 1;

    public int CurrentRound { get; private set; } = 1;

    public float DifficultyMultiplier { get; private set; } = 1;

    public SceneEvent OnShuffled { get; } = new();
    public SceneEvent OnFound { get; } = new();
    public SceneEvent OnMissed { get; } = new();

    public float GetSwapTime() => SwapTime * DifficultyMultiplier;

    public void BeginGame()
    {
        if (isShuffling) return;
        IsPaused = false;
        isShuffling = true;
        ResetCups();
        if (_firstTime)
        {
            _activeCup = RandomizeCup(cups);
            _activeCup.SneakPeek();
        }
        _activeCup!.ball.IsActive = true;
        StartRoutine(Shuffle(_firstTime ? TimeToPeek : TimeToLook));
        _firstTime = false;
    }

    public void StopGame()
    {
        StopAllRoutines();
        IsPaused = true;
        isShuffling = false;
    }

    public void ResetCups()
    {
        foreach (TrickyCup cup in cups) cup.Reset();
    }

    public TrickyCup RandomizeCup(List<TrickyCup> list) => Chance.Pick(list);

    public void PlayAudio(Clip? clip)
    {
        audioSource.Clip = clip;
        audioSource.Play();
    }

    public void LevelUp()
    {
        DifficultyMultiplier = Math.Clamp(DifficultyMultiplier - Faster, Fastest, 1);
        CurrentRound++;
        Log.Info($"Round: {CurrentRound}, Multiplier: {DifficultyMultiplier}");
        OnFound.Invoke();
    }

    public void ResetGame()
    {
        Analytics.Event("Halvung", ("currentRound", CurrentRound));
        (CurrentRound, DifficultyMultiplier) = (1, 1);
        OnMissed.Invoke();
    }

    protected override void OnEnable()
    {
        _firstTime = true;
        IsPaused = isShuffling = false;
    }

    protected override void Start() => _cupAmount = cups.Count;

    protected override void OnDisable() => StopGame();

    IEnumerator<Wait> Shuffle(float patience)
    {
        yield return Wait.Seconds(patience);
        for (int i = 0; i < _switchTimes; i++)
        {
            Swap();
            yield return Wait.Seconds(Pause * GetSwapTime());
        }
        isShuffling = false;
        OnShuffled.Invoke();
    }

    void Swap()
    {
        cupsCopy = [.. cups];
        TrickyCup one = RandomizeCup(cupsCopy);
        cupsCopy.Remove(one);
        TrickyCup other = RandomizeCup(cupsCopy);
        Vector3 place = one.GameObject.LocalPosition;
        one.StartTransition(other.GameObject.LocalPosition, toFront: true);
        other.StartTransition(place, toFront: false);
    }
}
