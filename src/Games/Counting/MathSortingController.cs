namespace Pao.Games.Counting;

/// <summary>Dovre's harvest: carrots into one box, bubblegum into the other.</summary>
public sealed class MathSortingController : SortingStage
{
    public required GameObject carrotBox, bubblegumBox;

    /// <summary>Copies are told apart by the names of these.</summary>
    public required GameObject carrotPrefab, bubblegumPrefab;

    public List<GameObject> carrots = [], bubblegums = [];

    public static MathSortingController? Instance { get; private set; }

    protected override void Awake()
    {
        if (Instance == null) Instance = this;
        base.Awake();
    }

    protected override void Start()
    {
        base.Start();
        SpawnPrefabs(carrotPrefab, carrots);
        SpawnPrefabs(bubblegumPrefab, bubblegums);
        RndLocationByAspect(carrots, bubblegums);
    }
}
