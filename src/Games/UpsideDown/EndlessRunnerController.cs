namespace Pao.Games.UpsideDown;

/// <summary>Chooses what comes along the hall, and puts it on the floor or on the ceiling.</summary>
public sealed class EndlessRunnerController : Component
{
    public static EndlessRunnerController instance = null!;

    /// <summary>Choices that may wait. What is chosen beyond them is forgotten.</summary>
    const int LongestQueue = 5;

    const float Tick = 0.25f, ShortestPause = 0.5f;

    /// <summary>Units a second.</summary>
    public float scrollSpeed = 5;

    /// <summary>The longest pause between two things, in seconds.</summary>
    public float spawnFreq = 5;

    /// <summary>It counts in whole shares: one in five, one in two, or all.</summary>
    public int pickableChancePercent = 20;

    public int score, maxScore;
    public required GameObject[] objectSpawnPoints, pickables, obstacles;
    public Queue<GameObject> spawnQ = new();

    public IEnumerator<Wait> Spawner()
    {
        float countdown = spawnFreq;
        while (true)
        {
            yield return Wait.RealSeconds(Tick);
            countdown -= Tick;
            if (countdown > 0 || !spawnQ.TryDequeue(out GameObject? template)) continue;
            GameObject place = Chance.Pick(objectSpawnPoints);
            template.Copy(place, place.Position).IsActive = true;
            countdown = Chance.Float(ShortestPause, spawnFreq);
        }
    }

    public IEnumerator<Wait> RandomSpawnGenerator()
    {
        int oneIn = pickableChancePercent <= 0 ? 0 : 100 / Math.Min(pickableChancePercent, 100);
        while (true)
        {
            GameObject template = Chance.Pick(oneIn > 0 && Chance.OneIn(oneIn) ? pickables : obstacles);
            if (spawnQ.Count < LongestQueue) spawnQ.Enqueue(template);
            yield return Wait.RealSeconds(spawnFreq * 0.5f);
        }
    }

    protected override void Awake() => instance = this;

    protected override void Start()
    {
        if (!EndlessRunnerUI.instance.useAltScoreDisplay) maxScore = EndlessRunnerUI.instance.UIScoresImages.Length;
        StartRoutine(nameof(Spawner));
        StartRoutine(nameof(RandomSpawnGenerator));
    }
}
