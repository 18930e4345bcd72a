namespace Pao.Games.Counting;

/// <summary>Any number of boxes, and things for each.</summary>
public sealed class SortingController : SortingStage
{
    public required List<SortingObjectPair> sortingObjects;

    public static SortingController? Instance { get; private set; }

    protected override void Awake()
    {
        if (Instance == null) Instance = this;
        base.Awake();
    }

    protected override void Start()
    {
        base.Start();
        foreach (SortingObjectPair pair in sortingObjects)
        {
            List<GameObject> items = SpawnPrefabs(pair.prefab, []);
            foreach (GameObject item in items) item.Need<SortingObject>().myContainer = pair.container;
            RndLocationByAspect(items);
        }
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
