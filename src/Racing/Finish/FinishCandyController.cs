/*
 * Counts the results of a race as falling candies. Start launches the routine Count, which runs
 * Drop for one kind after another, or RewardSlowness in place of the time candies, and invokes
 * OnCounted at the end. Each kind is announced on the label, dropped and then marked as finished.
 * The routines and the taps share mySpawnerState: Skip moves it one on, and Announce and Drop
 * notice that it is no longer the state they began with, and stop waiting.
 */
namespace Pao.Racing;

/// <summary>
/// Lets the candies of the race rain into the egg box, kind by kind. First a label says what comes; a tap on it pours out all at once.
/// </summary>
/// <remarks>The race has already added them to the experience. Only the reward for the very slowest is given here.</remarks>
[Requires(typeof(AudioSource))]
public sealed partial class FinishCandyController : Component
{
    const int SlowReward = 10;
    /// <summary>
    /// LabelStep is how often a shown label looks for a tap. SlowestWait is the most that chance
    /// adds to spawnCandyMinDelay between two candies.
    /// </summary>
    const float LabelStep = 0.1f, SlowestWait = 0.3f;

    /// <summary>Each candy sounds one note of it.</summary>
    static readonly int[] scale = [0, 2, 4, 5, 7, 9, 11, 12, 11, 9, 7, 5, 4, 2];

    public required GameObject candyPrefab, diamondPrefab, timeCandyPrefab, superslowTimeCandyPrefab, characterCandyPrefab,
        trickCandyPrefab;

    public required Label totalAmountLabel, thisRaceCumulativeLabel;
    public required FinishLabel label;
    public required Snail snail;
    public int characterCandyValue = 1;
    public required Clip spawnAudio, skipAudio;
    public float spawnCandyMinDelay = 0.02f, startDelay = 0.4f;

    /// <summary>Where the candies come from.</summary>
    public Vector2 dropSize;

    /// <summary>
    /// Both run on from kind to kind: the first is the sum on the label, the second the place in
    /// the scale, so the tune doesn't begin again with each kind.
    /// </summary>
    int thisRaceCumulative, dropped;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>
    /// Even while a kind is announced or falling, odd once it is poured or done.
    /// </summary>
    public CandySpawnerState mySpawnerState { get; private set; }

    /// <summary>Of the kind that is falling.</summary>
    public int CandiesLeft { get; private set; }

    /// <summary>Somebody has found out how to pour.</summary>
    public bool HasSkipped { get; private set; }

    public SceneEvent OnCounted { get; } = new();

    /// <summary>Pours out the rest of the kind that is being counted.</summary>
    public void Skip()
    {
        // Odd means finished, so a second tap can't push the state on to the next kind.
        if ((int)mySpawnerState % 2 == 1) return;
        HasSkipped = true;
        Audio.PlayOneShot(skipAudio);
        mySpawnerState++;
    }

    protected override void Start()
    {
        if (overrideCandyAmount) ForceResults();
        // The experience from before the race, because the label beside it shows what this race
        // adds.
        totalAmountLabel.Text = GeneralSettings.playerExperianceAtRaceStart.ToString();
        GeneralSettings.canUnlockNewHelmet = GeneralSettings.canUnlockNewDecoration = true;
        GeneralSettings.canUnlockNewVehicle = GeneralSettings.canUnlockNewDifficulty = true;
        GeneralSettings.hasVersionChanged = false;
        StartRoutine(Count());
    }

    IEnumerator<Wait> Count()
    {
        // Three animals with a characterCandyValue of 2 make 6 candies.
        int animals = GeneralSettings.collectedCharacters.Count * characterCandyValue;
        yield return Wait.Seconds(startDelay);
        yield return Wait.For(Drop(CandySpawnerState.CollectedOngoing, candyPrefab, GeneralSettings.collectedCandies, 2));
        yield return Wait.For(Drop(CandySpawnerState.DiamondOngoing, diamondPrefab, GeneralSettings.collectedDiamondCandies, 2));
        // A negative number marks the slowest race, for which the snail gives its own candy.
        if (GeneralSettings.timeCandies < 0) yield return Wait.For(RewardSlowness());
        else yield return Wait.For(Drop(CandySpawnerState.TimeOngoing, timeCandyPrefab, GeneralSettings.timeCandies, 2));
        yield return Wait.For(Drop(CandySpawnerState.CharactersOngoing, characterCandyPrefab, animals, 3.5f));
        yield return Wait.For(Drop(CandySpawnerState.TricksOngoing, trickCandyPrefab, GeneralSettings.collectedTricks.Count, 2.5f));
        Log.Info("FINISH: Current player experience = " + GeneralSettings.playerExperience);
        Log.Info("FINISH: Candy spawn finished.");
        OnCounted.Invoke();
    }

    /// <summary>
    /// A kind with a count of zero gets no label and no pause, but is still reported and marked as
    /// finished, so the states keep their order.
    /// </summary>
    IEnumerator<Wait> Drop(CandySpawnerState state, GameObject candy, int count, float shown)
    {
        mySpawnerState = state;
        // A time was always needed, also for no candies.
        bool isShown = count > 0 || state == CandySpawnerState.TimeOngoing;
        if (isShown)
        {
            yield return Wait.For(Announce(shown));
            // The property itself is the counter, so PouringLesson can see how many are still to
            // fall.
            for (CandiesLeft = count; CandiesLeft > 0; CandiesLeft--)
            {
                DropOne(candy);
                // After a tap the rest falls without notes or waits: tapped with 12 left, the
                // current wait runs out and the other 11 come at once.
                if (mySpawnerState != state) continue;
                // Twelve steps double the pitch, so 12 gives 2 and 7 gives about 1.5. The scale
                // has 14 notes; the fifteenth candy starts it again.
                Audio.Pitch = MathF.Pow(2, scale[dropped++ % scale.Length] / 12f);
                Audio.PlayOneShot(spawnAudio);
                yield return Wait.Seconds(spawnCandyMinDelay + Chance.Float(0, SlowestWait));
            }
        }
        Report(state, count);
        // Set from the parameter and not by adding to mySpawnerState, which Skip may already have
        // moved on.
        mySpawnerState = state + 1;
        if (isShown) yield return Wait.Seconds(startDelay);
    }

    IEnumerator<Wait> Announce(float shown)
    {
        CandySpawnerState state = mySpawnerState;
        ShowKind();
        // Waits in small steps instead of once, so that a tap ends the announcement within a tenth
        // of a second.
        for (float left = shown; left > 0 && mySpawnerState == state; left -= LabelStep) yield return Wait.Seconds(LabelStep);
        label.Hide();
    }

    IEnumerator<Wait> RewardSlowness()
    {
        mySpawnerState = CandySpawnerState.TimeOngoing;
        yield return Wait.For(Announce(2));
        Log.Info("FINISH: Time candy = super-slow special!");
        yield return Wait.For(snail.GiveShellAway());
        DropOne(superslowTimeCandyPrefab);
        // Added here because the race's own sum doesn't hold it.
        GeneralSettings.playerExperience += SlowReward;
        // DropOne has counted the one big candy as 1, so 9 more make the 10 of the reward.
        thisRaceCumulative += SlowReward - 1;
        ShowSum();
        Report(CandySpawnerState.TimeOngoing, 1);
        mySpawnerState = CandySpawnerState.TimeFinished;
        yield return Wait.Seconds(startDelay);
    }

    void DropOne(GameObject template)
    {
        // Spread evenly around this object: a dropSize.X of 6 gives places from -3 to 3.
        var place = new Vector3(Chance.Float(-0.5f, 0.5f) * dropSize.X, Chance.Float(-0.5f, 0.5f) * dropSize.Y, 0);
        GameObject candy = template.Copy(GameObject);
        (candy.LocalPosition, candy.LocalAngle) = (place, Chance.Float(0, 360));
        // Only after it has its place and angle, so that it doesn't start to fall from the
        // template's.
        candy.IsActive = true;
        thisRaceCumulative++;
        ShowSum();
    }

    void ShowSum() => thisRaceCumulativeLabel.Text = "+" + thisRaceCumulative;
}
