namespace Pao.Games.PresentRunner;

/// <summary>Lets presents flutter up ahead of the runner, in small flocks, and counts those that he catches.</summary>
public sealed class PresentManager : Component
{
    const int ShapesOfEach = 3;

    const float FirstAhead = 20, FirstHeight = 3, Ahead = 30, Apart = 2.5f;

    public required List<PresentPool> BluePresentPools, RedPresentPools, YellowPresentPools;
    public required PresentCounter PresentCounter;
    public required GameObject Player;
    public required Canvas Canvas;
    public required ScoreLerper ScoreLerper;

    /// <summary>How far behind the runner a present gives up.</summary>
    public float DespawnRange;

    /// <summary>Seconds from flock to flock.</summary>
    public float SpawnTimerMax;

    public float DefaultOffset = 5;

    float _spawnTimer;
    bool _shouldSpawn;

    public int GreenAmount { get; private set; }

    public int RedAmount { get; private set; }

    public int YellowAmount { get; private set; }

    /// <summary>A single one, so low that nobody can miss it.</summary>
    public void SpawnInitialPresent(float offset) => Spawn(FirstAhead - offset, FirstHeight);

    public void GetRandomPresents()
    {
        int count = Chance.Next(3, 6);
        for (int i = 0; i < count; i++) Spawn(Ahead - Apart * i, Chance.Float(5, 6));
    }

    /// <summary>Another flock is due.</summary>
    public void ReturnToPool(Present present, PresentPool pool)
    {
        _shouldSpawn = true;
        pool.ReturnObjectToPool(present);
    }

    public void IncreasePresentAmount(Present.PresentColor color)
    {
        switch (color)
        {
            case Present.PresentColor.Green: GreenAmount++; break;
            case Present.PresentColor.Red: RedAmount++; break;
            case Present.PresentColor.Yellow: YellowAmount++; break;
        }
    }

    protected override void Start() => SpawnInitialPresent(DefaultOffset);

    protected override void Update()
    {
        if (!_shouldSpawn) return;
        if (_spawnTimer >= 0) _spawnTimer -= Time.Delta;
        if (_spawnTimer >= 0) return;
        _shouldSpawn = false;
        _spawnTimer = SpawnTimerMax;
        GetRandomPresents();
    }

    void Spawn(float ahead, float height)
    {
        List<PresentPool> color = Chance.Next(1, 4) switch { 1 => BluePresentPools, 2 => RedPresentPools, _ => YellowPresentPools };
        PresentPool pool = color[Chance.Next(ShapesOfEach)];
        if (pool.GetPooledObject() is not { } present) return;
        present.Initialize(pool, this, Player);
        present.Position = new Vector3(Player.Position.X + ahead, height, 0);
        present.GameObject.IsActive = true;
    }
}
