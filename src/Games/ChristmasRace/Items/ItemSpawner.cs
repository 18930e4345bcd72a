namespace Pao.Games.ChristmasRace;

/// <summary>Puts presents and obstacles on the far end of the road.</summary>
public sealed class ItemSpawner : Component
{
    /// <summary>
    /// How much more likely presents get with each crash, and at most. So even those who steer at random arrive some time.
    /// </summary>
    const float Mercy = 0.08f, MostMercy = 0.9f;

    /// <summary>Nothing appears closer than this to something else.</summary>
    const float Apart = 2;

    /// <summary>The finish appears this much nearer, so that nobody waits for it.</summary>
    const float FinishAhead = 75;

    public required Game game;
    public required Collectible[] _collectibles;
    public required Obstacle[] _obstacles;
    public required Finish _finishLine;

    /// <summary>Seconds between two.</summary>
    public float minSpawnTime = 1, maxSpawnTime = 2.5f;

    public int initialSpawnCount = 2;

    /// <summary>The chance of a present whenever one is allowed.</summary>
    public float collectibleBias = 0.5f;

    /// <summary>At least every so many is a present; 0 promises nothing.</summary>
    public int ensureCollectibleEvery = 5;

    /// <summary>So many obstacles follow each present.</summary>
    public int obstaclesAfterCollectible = 2;

    float _timeSinceLast, _timerTarget;
    int _obstaclesSpawned;
    bool _spawningStopped;

    public IEnumerable<Item> Items => GameObject.Children.Select(child => child.Get<Item>()).OfType<Item>();

    public void Spawn(Vector3 position)
    {
        if (AreItemsNear(position)) return;
        bool isAllowed = obstaclesAfterCollectible <= 0 || _obstaclesSpawned >= obstaclesAfterCollectible;
        bool isDue = ensureCollectibleEvery > 0 && _obstaclesSpawned + 1 >= ensureCollectibleEvery;
        if (isAllowed && (isDue || Chance.Float() < collectibleBias)) SpawnCollectible(position);
        else SpawnObstacle(position);
    }

    public Item SpawnObstacle(Vector3 position)
    {
        _obstaclesSpawned++;
        return CreateItem(position, Chance.Pick(_obstacles));
    }

    public Item SpawnCollectible(Vector3 position)
    {
        _obstaclesSpawned = 0;
        return CreateItem(position, Chance.Pick(_collectibles));
    }

    public void BeKinder()
    {
        obstaclesAfterCollectible = 0;
        collectibleBias = MathF.Min(collectibleBias + Mercy, MostMercy);
    }

    public IReadOnlyList<Item> GetItemsAndStopSpawning()
    {
        _spawningStopped = true;
        return [.. Items];
    }

    void SpawnFinishLine() => CreateItem(Position - new Vector3(0, 0, FinishAhead), _finishLine).ScaleFrom(0, 0.7f, Ease.OutBack);

    Item CreateItem(Vector3 position, Item template)
    {
        GameObject made = template.GameObject.Copy(GameObject, position);
        made.IsActive = true;
        return made.Need<Item>();
    }

    Vector3 RandomPosition()
    {
        (float sin, float cos) = MathF.SinCos(Chance.Float(0, MathF.Tau));
        return Position + new Vector3(cos, 0, sin) * (MathF.Sqrt(Chance.Float()) * (game.roadWidth - 0.5f));
    }

    bool AreItemsNear(Vector3 position) => Array.Exists(Physics3D.OverlapSphere(position, Apart), form => form.Get<Item>() is not null);

    /// <summary>The game listens first: the finish must not be thrown away with the rest.</summary>
    protected override void Start()
    {
        for (int i = 1; i <= initialSpawnCount; i++)
        {
            float nearer = Position.Z / initialSpawnCount * i - (i == initialSpawnCount ? 30 : 5);
            SpawnObstacle(RandomPosition() - new Vector3(0, 0, nearer));
        }
        game._collectibleDisplay.allCollected += SpawnFinishLine;
    }

    protected override void OnDisable() => game._collectibleDisplay.allCollected -= SpawnFinishLine;

    protected override void Update()
    {
        if (!game.ControlEnabled || _spawningStopped) return;
        _timeSinceLast += Time.Delta;
        if (_timeSinceLast <= _timerTarget) return;
        Spawn(RandomPosition());
        (_timeSinceLast, _timerTarget) = (0, Chance.Float(minSpawnTime, maxSpawnTime));
    }
}
