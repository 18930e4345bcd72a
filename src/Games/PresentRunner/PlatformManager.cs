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

    public PresentManager presentManager = null!;
    public GameObject player = null!;
    public LenghtCounter LengthCounter = null!;

    /// <summary>How far behind the runner a piece is taken up again.</summary>
    public float DespawnRange;

    GenericMultiPrefabPool neoPlatformPool = null!;
    int previousPlatformIndex;

    public static PlatformManager? Instance { get; private set; }

    public void SpawnInitials()
    {
        for (int i = 0; i < Initials; i++) Place(Flat, InitialsApart * i);
    }

    /// <param name="offset">How much farther back than it should the last piece was taken up.</param>
    public void SpawnPlatform(float offset)
    {
        previousPlatformIndex = ChooseNext();
        Place(previousPlatformIndex, Ahead - offset);
    }

    public void ReturnToPool(Platform platform) => neoPlatformPool.ReturnObjectToPool(platform);

    protected override void OnEnable()
    {
        if (Instance == null) Instance = this;
        // The runner feels for the ground himself. Whoever stumbles falls right into the snow.
        Physics2D.Layers[Village.GroundLayer] = 0;
    }

    protected override void OnDisable() => Instance = null;

    protected override void Start()
    {
        neoPlatformPool = GameObject.GetInChildren<GenericMultiPrefabPool>()!;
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
            presentManager.Enabled = false;
            return neoPlatformPool.PrefabAmount;
        }
        if (length > EndLength / 2 && previousPlatformIndex < FirstTricky) return Chance.Next(1, neoPlatformPool.PrefabAmount - 1);
        return Chance.Next(length > EndLength / 4 ? FirstTricky : FirstEasy);
    }

    void Place(int kind, float ahead)
    {
        if (neoPlatformPool.GetPooledObject(kind) is not { } platform) return;
        platform.Position = new Vector3(player.Position.X + ahead, Height, 0);
        platform.GameObject.IsActive = true;
        platform.Initialize(player, this);
    }
}
