namespace Pao.Games.Counting;

/// <summary>Dovre's harvest: carrots into one box, bubblegum into the other.</summary>
public sealed class MathSortingController : SortingStage
{
    public GameObject carrotBox = null!, bubblegumBox = null!;

    /// <summary>Copies are told apart by the names of these.</summary>
    public GameObject carrotPrefab = null!, bubblegumPrefab = null!;

    public SceneReference nextScene = new();
    public List<GameObject> carrots = [], bubblegums = [];

    public static MathSortingController? Instance { get; private set; }

    public override void MoveToNextScene()
    {
        MathChain.ReportFinished(GameObject);
        GameFlow.GoTo(nextScene);
    }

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
