namespace Pao.Games.FindTheDifference;

/// <summary>
/// Deals some of the prepared differences, lights a star for each that is found, and draws the curtain before the next round.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed partial class FindTheDifferenceController : Component
{
    public static FindTheDifferenceController? Instance { get; private set; }

    /// <summary>In each round.</summary>
    public int numOfErrors = 5;

    public required List<GameObject> allErrors;
    public required Image[] stars;
    public required Sprite grayStar, yellowStar;
    public required GameObject hintButton, playAgainButton;

    /// <summary>Seconds without success until the hint button beckons.</summary>
    public float timeToHint = 5;

    public required SimpleAudio errorFound, fanfare, curtainSounds;
    public required GameKit kit;

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>Those still to be found.</summary>
    public List<GameObject> randomizedErrors { get; private set; } = [];

    public int errorsFound { get; private set; }

    public bool gameRunning { get; private set; }

    public void Init()
    {
        errorsFound = 0;
        foreach (GameObject place in allErrors)
        {
            var error = place.Need<FindTheDifferenceError>();
            error.Enabled = true;
            foreach (GameObject child in place.Children.Where(child => child.Name.Contains("Hint"))) child.IsActive = false;
            error.Switch(false);
            error.SwitchCopy(false);
        }
        foreach (Image star in stars) star.Sprite = grayStar;
        ChooseErrors();
        if (hintLoop is null) hintLoop = StartRoutine(HintLoop());
        gameRunning = true;
        hintButton.IsActive = true;
        playAgainButton.Need<TouchButton>().Interactable = true;
    }

    public void ChooseErrors()
    {
        randomizedErrors = GenerateRandoms(numOfErrors, 0, allErrors.Count).ConvertAll(i => allErrors[i]);
        foreach (GameObject place in randomizedErrors) place.Need<FindTheDifferenceError>().Switch(true);
    }

    /// <summary>Different numbers below max, in the order they were drawn: all there are, if that isn't enough.</summary>
    public static List<int> GenerateRandoms(int count, int min, int max)
    {
        List<int> left = [.. Enumerable.Range(min, max - min)], drawn = [];
        while (drawn.Count < count && left.Count > 0)
        {
            int number = Chance.Pick(left);
            left.Remove(number);
            drawn.Add(number);
        }
        return drawn;
    }

    public void ErrorFound(FindTheDifferenceError error)
    {
        StopHint();
        Image star = stars[errorsFound++];
        star.Sprite = yellowStar;
        star.GameObject.PunchScale(new Vector3(-0.5f, -0.5f, 0), 1);
        Audio.PlayOneShot(errorFound.audioClips[0]); // The last one is heard under the applause.
        randomizedErrors.Remove(error.GameObject);
        timeToHintPunch = timeToHint;
        if (errorsFound >= numOfErrors) GameComplete();
    }

    protected override void Awake() => timeToHintPunch = timeToHint + 4;

    protected override void Start()
    {
        if (Instance == null) Instance = this;
        numOfErrors = Math.Min(numOfErrors, Math.Min(allErrors.Count, stars.Length));
        kit.hand.first = TimeToLook;
        kit.hand.Shows(NextMove);
        Init();
    }

    protected override void OnDestroy() => Instance = null;
}
