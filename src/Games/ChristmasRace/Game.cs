using Mox.Kaprio.Analytics;

namespace Pao.Games.ChristmasRace;

/// <summary>
/// The race itself: how fast it goes. Everything but the vehicle stands still in the world and comes towards the camera; x leads across the
/// road, z away from the viewer.
/// </summary>
public sealed partial class Game : Component
{
    /// <summary>Units of the road for each unit of speed and second.</summary>
    const float Stride = 0.12f;

    /// <summary>The way on must not cover those who have just arrived.</summary>
    const float ButtonAside = 5.5f;

    /// <summary>Seconds until nothing is left of a crash.</summary>
    const float EffectTime = 5;

    public required GamePackage gamePackage;
    public required GameKit kit;
    public required CollectibleDisplay _collectibleDisplay;
    public required AudioPlayer _audioPlayer;
    public ItemSpawner _itemSpawner = null!;

    float _startingSpeed, _maxSpeed;
    bool _gameStarted;
    Routine? recovery;

    public static Game? Instance { get; private set; }

    public required Character Player { get; set; }

    /// <summary>The player may steer, and things appear on the road.</summary>
    public bool ControlEnabled { get; private set; }

    /// <summary>The start screen has gone: the next touch begins the race.</summary>
    public bool ReadyToStart { get; set; }

    public bool IsRacing => _gameStarted;

    public float StartingSpeed => _startingSpeed;

    /// <summary>How far everything comes nearer in this frame.</summary>
    public float Way => forwardSpeed * Stride * Time.Delta;

    public void Collect(Vector3 worldPosition)
    {
        // A present that is met in the middle of a crash must not keep the vehicle from driving on.
        bool recovers = recovery is { IsDone: false };
        if (!recovers) StopAllRoutines();
        _collectibleDisplay.CollectNew(ScreenPoint(worldPosition));
        Leave(gamePackage.collisionEffects.hitCollectiblePrefab, worldPosition);
        if (!recovers && !_collectibleDisplay.IsComplete)
            StartRoutine(ChangeSpeed(true, 0, forwardSpeed, forwardSpeed + forwardSpeedIncrease, speedIncreaseTime));
    }

    public void Collide(Vector3 worldPosition)
    {
        StopAllRoutines();
        Leave(gamePackage.collisionEffects.hitObstaclePrefab, worldPosition);
        _collectibleDisplay.LoseCollected(ScreenPoint(Player.Position));
        _itemSpawner.BeKinder();
        StartRoutine(ChangeSpeed(false, 0, forwardSpeed, 0, stoppingSpeed));
        recovery = StartRoutine(ChangeSpeed(true, stoppingSpeed + waitAfterCollision, 0, _startingSpeed, speedUpAfterCollision));
    }

    /// <summary>All is collected: the road gets free for the last stretch.</summary>
    public void DiscardAllRoadItems()
    {
        StopAllRoutines();
        foreach (Item item in _itemSpawner.GetItemsAndStopSpawning()) item.DiscardItem();
        StartRoutine(ChangeSpeed(true, 0, forwardSpeed, 2 * MathF.Max(forwardSpeed, _startingSpeed), 8));
    }

    public void EndGame()
    {
        Player.DisableCrashing();
        StopAllRoutines();
        StartRoutine(ChangeSpeed(false, 1, forwardSpeed, 0, 1));
        CallLater(nameof(ShowEndScreen), 2);
    }

    public void DisableBanks()
    {
        foreach (GameObject bank in World.Scenes.FindAllTagged("RoadBank")) bank.IsActive = false;
    }

    void Leave(GameObject effect, Vector3 place)
    {
        GameObject left = effect.Copy(GameObject, place + Vector3.Up);
        left.IsActive = true;
        left.Destroy(after: EffectTime);
    }

    void ShowEndScreen()
    {
        Analytics.Event("minigameCompleted", ("contentName", GameObject.Scene.Name));
        _collectibleDisplay.Party();
        kit.buttonsAt.X = Player.Position.X > 0 ? -ButtonAside : ButtonAside;
        kit.Finish(kit.again);
    }

    IEnumerator<Wait> ChangeSpeed(bool control, float preWait, float from, float to, float time)
    {
        if (!control) ControlEnabled = false;
        if (preWait > 0) yield return Wait.Seconds(preWait);
        if (control) ControlEnabled = true;
        for (float t = 0; t < time; t += Time.Delta)
        {
            forwardSpeed = MathHelper.Lerp(from, to, t / time);
            yield return Wait.EndOfFrame;
        }
        forwardSpeed = to;
    }

    static Vector2 ScreenPoint(Vector3 place)
    {
        Vector3 point = Camera.Main!.WorldToScreen(place);
        return new Vector2(point.X, point.Y);
    }

    protected override void Awake()
    {
        Instance = this;
        view = Camera.Main!.FieldOfView;
        SetCameraToPreset();
        (_startingSpeed, forwardSpeed) = (forwardSpeed, 0);
        _maxSpeed = _startingSpeed + forwardSpeedIncrease * (_collectibleDisplay._allItems.Count - 1);
        foreach (GameObject effect in gamePackage.weatherEffects) effect.Copy(GameObject).IsActive = true;
    }

    /// <summary>The step ends with the scene by itself.</summary>
    protected override void OnEnable()
    {
        Time.FixedStep = 1f / fixedTimeStep;
        _collectibleDisplay.allCollected += DiscardAllRoadItems;
    }

    protected override void Start()
    {
        if (!showBanks) DisableBanks();
    }

    protected override void OnDisable() => _collectibleDisplay.allCollected -= DiscardAllRoadItems;

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    protected override void Update()
    {
        _audioPlayer.SetMoveVolumeAndPitch(forwardSpeed / _maxSpeed);
        Camera.Main!.FieldOfView = view + Haste * Math.Clamp(forwardSpeed / _startingSpeed - 1, 0, 1);
        if (_gameStarted || !ReadyToStart || Input.Leading is null) return;
        _gameStarted = true;
        StartRoutine(ChangeSpeed(true, 0, 0, _startingSpeed, speedUpAfterCollision));
        Player.StartMoving();
    }
}
