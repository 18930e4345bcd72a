namespace Pao.Racing;

/// <summary>
/// Lets the candies of the race rain into the egg box, kind by kind. First a label says what comes; a tap on it pours out all at once.
/// </summary>
/// <remarks>The race has already added them to the experience. Only the reward for the very slowest is given here.</remarks>
[Requires(typeof(AudioSource))]
public sealed class FinishCandyController : Component
{
    const int SlowReward = 10;
    const float LabelStep = 0.1f, SlowestWait = 0.3f;

    /// <summary>Each candy sounds one note of it.</summary>
    static readonly int[] scale = [0, 2, 4, 5, 7, 9, 11, 12, 11, 9, 7, 5, 4, 2];

    public GameObject candyPrefab = null!, diamondPrefab = null!, timeCandyPrefab = null!, superslowTimeCandyPrefab = null!,
        characterCandyPrefab = null!, trickCandyPrefab = null!;

    public Label totalAmountLabel = null!, thisRaceCumulativeLabel = null!;
    public FinishLabel label = null!;
    public Snail snail = null!;
    public int characterCandyValue = 1;
    public Clip? spawnAudio, skipAudio;
    public float spawnCandyMinDelay = 0.02f, startDelay = 0.4f;

    /// <summary>Where the candies come from.</summary>
    public Vector2 dropSize;

    AudioSource myAudio = null!;
    int thisRaceCumulative, dropped;

    public CandySpawnerState mySpawnerState { get; private set; }

    public SceneEvent OnCounted { get; } = new();

    /// <summary>Pours out the rest of the kind that is being counted.</summary>
    public void Skip()
    {
        if ((int)mySpawnerState % 2 == 1) return;
        myAudio.PlayOneShot(skipAudio);
        mySpawnerState++;
    }

    protected override void Start()
    {
        myAudio = Need<AudioSource>();
        totalAmountLabel.Text = GeneralSettings.playerExperianceAtRaceStart.ToString();
        GeneralSettings.canUnlockNewHelmet = GeneralSettings.canUnlockNewDecoration = true;
        GeneralSettings.canUnlockNewVehicle = GeneralSettings.canUnlockNewDifficulty = true;
        GeneralSettings.hasVersionChanged = false;
        StartRoutine(Count());
    }

    IEnumerator<Wait> Count()
    {
        int red = GeneralSettings.collectedCandies, diamonds = GeneralSettings.collectedDiamondCandies, time = GeneralSettings.timeCandies;
        int animals = GeneralSettings.collectedCharacters.Count * characterCandyValue, tricks = GeneralSettings.collectedTricks.Count;
        yield return Wait.Seconds(startDelay);
        yield return Wait.For(Drop(CandySpawnerState.CollectedOngoing, candyPrefab, red, 2, [(Picture(candyPrefab), red)]));
        yield return Wait.For(Drop(CandySpawnerState.DiamondOngoing, diamondPrefab, diamonds, 2, [(Picture(diamondPrefab), diamonds)]));
        if (time < 0) yield return Wait.For(RewardSlowness());
        else yield return Wait.For(Drop(CandySpawnerState.TimeOngoing, timeCandyPrefab, time, 2, [(Picture(timeCandyPrefab), time)]));
        yield return Wait.For(Drop(CandySpawnerState.CharactersOngoing, characterCandyPrefab, animals, 3.5f, Animals()));
        yield return Wait.For(Drop(CandySpawnerState.TricksOngoing, trickCandyPrefab, tricks, 2.5f, [(Picture(trickCandyPrefab), tricks)]));
        Log.Info("FINISH: Candy spawn finished.");
        OnCounted.Invoke();
    }

    IEnumerator<Wait> Drop(CandySpawnerState state, GameObject candy, int count, float shown, (Sprite?, int)[] pictures)
    {
        mySpawnerState = state;
        if (count == 0) yield break;
        yield return Wait.For(Announce(shown, pictures));
        for (int i = 0; i < count; i++)
        {
            DropOne(candy);
            if (mySpawnerState != state) continue;
            myAudio.Pitch = MathF.Pow(2, scale[dropped++ % scale.Length] / 12f);
            myAudio.PlayOneShot(spawnAudio);
            yield return Wait.Seconds(spawnCandyMinDelay + Chance.Float(0, SlowestWait));
        }
        mySpawnerState = state + 1;
        yield return Wait.Seconds(startDelay);
    }

    IEnumerator<Wait> Announce(float shown, (Sprite?, int)[] pictures)
    {
        CandySpawnerState state = mySpawnerState;
        label.Show(pictures);
        for (float left = shown; left > 0 && mySpawnerState == state; left -= LabelStep) yield return Wait.Seconds(LabelStep);
        label.Hide();
    }

    IEnumerator<Wait> RewardSlowness()
    {
        Log.Info("FINISH: Time candy = super-slow special!");
        mySpawnerState = CandySpawnerState.TimeOngoing;
        yield return Wait.For(snail.GiveShellAway());
        DropOne(superslowTimeCandyPrefab);
        GeneralSettings.playerExperience += SlowReward;
        thisRaceCumulative += SlowReward - 1;
        ShowSum();
        mySpawnerState = CandySpawnerState.TimeFinished;
        yield return Wait.Seconds(startDelay);
    }

    void DropOne(GameObject template)
    {
        var place = new Vector3(Chance.Float(-0.5f, 0.5f) * dropSize.X, Chance.Float(-0.5f, 0.5f) * dropSize.Y, 0);
        GameObject candy = template.Copy(GameObject);
        (candy.LocalPosition, candy.LocalAngle) = (place, Chance.Float(0, 360));
        candy.IsActive = true;
        thisRaceCumulative++;
        ShowSum();
    }

    void ShowSum() => thisRaceCumulativeLabel.Text = "+" + thisRaceCumulative;

    static Sprite? Picture(GameObject candy) => candy.Need<SpriteRenderer>().Sprite;

    static (Sprite?, int)[] Animals() => [.. GeneralSettings.collectedCharacters.GroupBy(animal => animal.myCharacterIndex)
        .OrderBy(kind => kind.Key).Select(kind => (kind.First().myRibbonSprite, kind.Count()))];
}
