namespace Pao.Games.PresentRunner;

/// <summary>Lays the track ahead of the runner, piece by piece: first it is easy, and at the end there is the goal.</summary>
public sealed class PlatformManager : Component
{
    const int Flat = 0, FirstEasy = 4, FirstTricky = 6, FlatsAfterEnd = 10, Initials = 5;

    /// <summary>Of the ground, at first.</summary>
    public const float Height = 0.66f;

    const float InitialsApart = 20, Ahead = 80, EndReserve = 114;

    /// <summary>The length of the run.</summary>
    public int EndLength = 250;

    /// <summary>Flat pieces that still come before the goal.</summary>
    public int endFlats = 2;

    public required PresentManager _presentManager;
    public required GameObject _player;
    public required LenghtCounter LengthCounter;

    /// <summary>How far behind the runner a piece is taken up again.</summary>
    public float DespawnRange;

    GenericMultiPrefabPool _neoPlatformPool = null!;
    int _previousPlatformIndex;

    public static PlatformManager? Instance { get; private set; }

    public void SpawnInitials()
    {
        for (int i = 0; i < Initials; i++) Place(Flat, InitialsApart * i);
    }

    /// <param name="offset">How much farther back than it should the last piece was taken up.</param>
    public void SpawnPlatform(float offset)
    {
        _previousPlatformIndex = ChooseNext();
        Place(_previousPlatformIndex, Ahead - offset);
    }

    public void ReturnToPool(Platform platform) => _neoPlatformPool.ReturnObjectToPool(platform);

    protected override void OnEnable()
    {
        if (Instance == null) Instance = this;
        // The runner feels for the ground himself. Whoever stumbles falls right into the snow.
        Physics2D.Layers[Village.GroundLayer] = 0;
    }

    protected override void OnDisable() => Instance = null;

    protected override void Start()
    {
        _neoPlatformPool = GameObject.GetInChildren<GenericMultiPrefabPool>()!;
        SpawnInitials();
    }

    int ChooseNext()
    {
        float length = LengthCounter.TravelLength;
        if (length > EndLength - EndReserve)
        {
            if (endFlats > 0)
            {
                endFlats--;
                return Flat;
            }
            endFlats = FlatsAfterEnd;
            _presentManager.Enabled = false;
            return _neoPlatformPool.PrefabAmount;
        }
        if (length > EndLength / 2 && _previousPlatformIndex < FirstTricky) return Chance.Next(1, _neoPlatformPool.PrefabAmount - 1);
        return Chance.Next(length > EndLength / 4 ? FirstTricky : FirstEasy);
    }

    void Place(int kind, float ahead)
    {
        if (_neoPlatformPool.GetPooledObject(kind) is not { } platform) return;
        platform.Position = new Vector3(_player.Position.X + ahead, Height, 0);
        platform.GameObject.IsActive = true;
        platform.Initialize(_player, this);
    }
}
