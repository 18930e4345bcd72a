namespace Pao.Games.FruitCatch;

/// <summary>The trees throw fruit, and whatever sits in them: ever more wasps, with ever less time between.</summary>
public sealed class PrefabSpawner : Component
{
    public const string ScoreKey = "FruityScore";

    public required List<GameObject> prefabs;

    /// <summary>Of the pause before a throw, in seconds.</summary>
    public float minTime = 0.5f, maxTime = 1;

    /// <summary>How much the longest pause shrinks at each step.</summary>
    public float timeDecrease = 0.1f;

    /// <summary>Things in a throw: from the first up to, but without, the last.</summary>
    public int minCount = 1, maxCount = 3;

    public bool launchOnStart = true;

    /// <summary>How many of a hundred are enemies.</summary>
    public int enemyPercent = 10, maxEnemyPercent = 90, enemyPercentIncrease = 5;

    /// <summary>Throws for each step.</summary>
    public int difficulty = 10;

    public int difCounter;

    public void StartTimer() => CallLater(nameof(Spawn), Chance.Float(minTime, maxTime));

    public void Spawn()
    {
        if (++difCounter >= difficulty) BecomeHarder();
        for (int count = Chance.Next(minCount, maxCount); count > 0; count--)
        {
            GameObject prefab = Chance.Pick(prefabs);
            prefab.Copy(prefab.Parent, Position).IsActive = true;
        }
        StartTimer();
    }

    protected override void Start()
    {
        Preferences.SetInt(ScoreKey, 0);
        if (launchOnStart) StartTimer();
    }

    void BecomeHarder()
    {
        difCounter = 0;
        if (enemyPercent < maxEnemyPercent) enemyPercent += enemyPercentIncrease;
        if (minTime < maxTime) maxTime = MathF.Max(minTime, maxTime - timeDecrease);
    }
}
