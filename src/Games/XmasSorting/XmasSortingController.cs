using Mox.Kaprio.Analytics;

namespace Pao.Games.XmasSorting;

/// <summary>A fir has sneezed off all it wore. Each thing belongs in one of the boxes.</summary>
[Requires(typeof(AudioSource))]
public sealed class XmasSortingController : Component
{
    const int Tries = 1001;
    const float Apart = 2, TimeToSneeze = 0.6f;

    public required List<SortingObjectPair> sortingObjects;

    /// <summary>Of each kind there is at least the one and less than the other.</summary>
    public int minSpawn, maxSpawn;

    /// <summary>The first sounds when a thing is in its box, the second when it isn't.</summary>
    public required SimpleAudio dropItem;

    public required SimpleAudio fanfare;
    public required Clip introVO, fanfareVO;

    /// <summary>Speaks at the end instead of <see cref="fanfareVO"/>.</summary>
    public GameObject? christmasVO;

    public required SceneReference nextScene;

    /// <summary>Comes on at the end.</summary>
    public required Animator charAnimator;

    public required GameObject playAgainButton;

    /// <summary>The place where things lie: x is added to half the camera's width, y is a share of half its height.</summary>
    public Vector2 boundsSize, boundOffset;

    public required GameKit kit;
    public required Fir fir;

    /// <summary>Things lie up to its size away from its middle, to each side.</summary>
    public RectF spawnBounds;

    /// <summary>What isn't sorted yet.</summary>
    public List<GameObject> allObjects = [];

    public AudioSource audioSource => field ??= Need<AudioSource>();

    public static XmasSortingController? Instance { get; private set; }

    public Hint? NextMove => allObjects.Count == 0 ? null : new Hint(allObjects[0], allObjects[0].Need<XmasSortingObject>().Home);

    public void InitVars()
    {
        Camera view = Camera.Main!;
        var size = new Vector2(view.OrthographicSize * view.Aspect + boundsSize.X, view.OrthographicSize * boundsSize.Y);
        spawnBounds = new RectF(view.Position.X + boundOffset.X - size.X / 2, view.Position.Y + boundOffset.Y - size.Y / 2, size.X, size.Y);
    }

    /// <summary>Also when it is played again.</summary>
    public void StartGame()
    {
        playAgainButton.IsActive = charAnimator.GameObject.IsActive = false;
        allObjects.Clear();
        fir.Sneeze();
        foreach (SortingObjectPair pair in sortingObjects) SpawnPrefabs(pair);
        foreach (GameObject thing in allObjects) thing.Need<XmasSortingObject>().ScatterFrom(fir.nose.Position);
        kit.acorns.Begin(allObjects.Count);
    }

    public void SpawnPrefabs(SortingObjectPair pair)
    {
        for (int count = Chance.Next(minSpawn, maxSpawn); count > 0; count--)
        {
            GameObject thing = pair.prefab.Copy(GameObject, Vector3.Zero);
            thing.LocalAngle = Chance.Next(360);
            thing.IsActive = true;
            var sortable = thing.Need<XmasSortingObject>();
            sortable.myContainer = pair.container;
            sortable.Look(allObjects.Count);
            if (!RandomizeLocation(thing))
            {
                thing.Destroy();
                return;
            }
            allObjects.Add(thing);
        }
    }

    /// <returns>False when there is no room left.</returns>
    public bool RandomizeLocation(GameObject sortableObject)
    {
        for (int tries = 0; tries < Tries; tries++)
        {
            SetRandomLocation(sortableObject);
            if (!CheckForOverlap(sortableObject)) return true;
        }
        return false;
    }

    public void SetRandomLocation(GameObject so) =>
        so.Position =
            new Vector3(spawnBounds.Center + spawnBounds.Size * new Vector2(Chance.Float(-1, 1), Chance.Float(-1, 1)),
                so.Parent!.LocalPosition.Z);

    public bool CheckForOverlap(GameObject go) => allObjects.Exists(other => Vector3.Distance(other.Position, go.Position) < Apart);

    public void Receive(XmasSortingObject thing)
    {
        allObjects.Remove(thing.GameObject);
        audioSource.PlayOneShot(dropItem.audioClips[0]); // The last one is heard under the fanfare.
        thing.Home.Need<Animator>().Trigger(Lodgers.Glad);
        kit.Praise(thing.Position);
        kit.acorns.Add();
        CheckForEnding();
    }

    public void CheckForEnding()
    {
        if (allObjects.Count > 0) return;
        audioSource.Play(fanfare);
        if (christmasVO != null && christmasVO.Get<AudioSource>() is { } voice) voice.Play();
        else audioSource.PlayOneShot(fanfareVO);
        Analytics.Event("minigameCompleted", ("contentName", GameObject.Scene.Name));
        charAnimator.GameObject.IsActive = true;
        charAnimator.Trigger("Outro");
    }

    public void Complain() => audioSource.PlayOneShot(introVO);

    public void MoveToNextScene() => GameFlow.GoTo(nextScene, GameFlow.Level + 1);

    protected override void Awake()
    {
        if (Instance == null) Instance = this;
        CallLater(nameof(Complain), TimeToSneeze);
    }

    protected override void Start()
    {
        InitVars();
        StartGame();
        charAnimator.GameObject.IsActive = true;
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
