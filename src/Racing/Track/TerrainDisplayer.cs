namespace Pao.Racing;

/// <summary>
/// Lays a track while it is driven: well ahead of the camera, with all that stands on it, and takes up what lies far behind.
/// It begins where its object stands.
/// </summary>
public sealed class TerrainDisplayer : Component
{
    /// <summary>Half of how far the road reaches beyond both edges of the view, and how often it is looked after, in seconds.</summary>
    const float Lead = 100, Pause = 2.5f;

    public required Settings settings;

    bool hasBegun;

    public TerrainManager TerrainManager { get; private set; } = null!;

    public PrefabManager PrefabManager { get; private set; } = null!;

    protected override void Awake()
    {
        TerrainManager = new TerrainManager(settings, GameObject);
        PrefabManager = new PrefabManager(settings, GameObject);
    }

    protected override void Update() => PrefabManager.PlaceNext();

    protected override void OnEnable() => StartRoutine(GenerateTerrainCoroutine());

    protected override void OnDisable() => StopAllRoutines();

    IEnumerator<Wait> GenerateTerrainCoroutine()
    {
        // The camera may still stand where the screen before left it.
        yield return Wait.Seconds(0.3f);
        while (true)
        {
            GenerateTerrain(Lead);
            yield return Wait.Seconds(Pause);
        }
    }

    public void GenerateTerrain(float leadAmount)
    {
        if (Camera.Main is not { } camera) return;
        float half = camera.OrthographicSize * camera.Aspect, left = camera.Position.X - half, right = camera.Position.X + half;
        TerrainManager.Generate(right + 2 * leadAmount);
        PrefabManager.PlacePrefabs(TerrainManager, atOnce: !hasBegun);
        hasBegun = true;
        TerrainManager.Cleanup(left - 2 * leadAmount);
        PrefabManager.Cleanup(left - 2 * leadAmount);
    }
}
