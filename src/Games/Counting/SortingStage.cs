namespace Pao.Games.Counting;

/// <summary>Things lie about, and each belongs in a box of its own.</summary>
[Requires(typeof(AudioSource))]
public abstract class SortingStage : Component
{
    const float Apart = 2, TimeToBeGlad = 4.25f;

    /// <summary>Whoever thanks says first how many there are.</summary>
    const float TimeToCount = 1;

    /// <summary>How often a thing looks for a free place before it takes the best one it saw.</summary>
    const int Tries = 200;

    public required Character host;

    /// <summary>Of each kind there is at least the one and less than the other.</summary>
    public int minSpawn = 3, maxSpawn = 5;

    /// <summary>The first sounds when a thing is in its box, the second when it isn't.</summary>
    public required SimpleAudio dropItem;

    public required SimpleAudio fanfare;
    public required Clip introVO, fanfareVO;

    public required SceneReference nextScene;

    /// <summary>The place where things lie: x is added to half the camera's width, y is a share of half its height.</summary>
    public Vector2 boundsSize, boundOffset;

    /// <summary>Things lie up to its size away from its middle, to each side.</summary>
    public RectF spawnBounds;

    /// <summary>What isn't sorted yet.</summary>
    public List<GameObject> allObjects = [];

    public AudioSource audioSource => field ??= Need<AudioSource>();

    public Hint? NextMove() => allObjects.Count == 0 ? null : new Hint(allObjects[0], allObjects[0].Need<SortingItem>().Home);

    /// <summary>Turned any way they fell.</summary>
    public List<GameObject> SpawnPrefabs(GameObject template, List<GameObject> list)
    {
        for (int count = Chance.Next(minSpawn, maxSpawn); count > 0; count--)
        {
            GameObject item = template.Copy(GameObject, Vector3.Zero);
            item.LocalAngle = Chance.Next(360);
            item.IsActive = true;
            list.Add(item);
        }
        return list;
    }

    public void RndLocationByAspect(params IEnumerable<List<GameObject>> lists)
    {
        foreach (List<GameObject> list in lists) allObjects.AddRange(list);
        foreach (GameObject item in allObjects) FindPlace(item);
    }

    public void CheckForEnding()
    {
        if (allObjects.Count > 0) return;
        CallLater(nameof(MoveToNextScene), TimeToBeGlad);
        CallLater(nameof(Thank), TimeToCount);
        audioSource.Play(fanfare);
        host.Show(Feeling.Joy);
    }

    public void MoveToNextScene()
    {
        MathChain.ReportFinished(GameObject);
        GameFlow.GoTo(nextScene);
    }

    void Thank() => host.Say(fanfareVO);

    protected override void Awake() => StartRoutine(Greet());

    protected override void Start()
    {
        Camera view = Camera.Main!;
        Vector2 size = new Vector2(view.OrthographicSize * view.Aspect + boundsSize.X, view.OrthographicSize * boundsSize.Y);
        spawnBounds = new RectF(view.Position.X + boundOffset.X - size.X / 2, view.Position.Y + boundOffset.Y - size.Y / 2, size.X, size.Y);
    }

    IEnumerator<Wait> Greet()
    {
        yield return MathChain.UntilSeen;
        host.Say(introVO);
    }

    void FindPlace(GameObject item)
    {
        Vector3 best = item.Position;
        float widest = -1;
        for (int tries = 0; tries < Tries && widest < Apart; tries++)
        {
            var place = new Vector3(spawnBounds.Center + spawnBounds.Size * new Vector2(Chance.Float(-1, 1), Chance.Float(-1, 1)), 0);
            float room = allObjects.Where(other => other != item).Select(other => Vector3.Distance(other.Position, place))
                .DefaultIfEmpty(Apart).Min();
            if (room > widest) (best, widest) = (place, room);
        }
        item.Position = best;
    }
}
