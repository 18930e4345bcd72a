using Mox.Kaprio.App;
using Mox.Kaprio.Collections;
using Mox.Kaprio.Seasons;

namespace Mox.Kaprio.Zuzerovavev;

/// <summary>
/// Builds the hub: takes the main canvas out of each sequence's scene, lays them side by side in one strip that has no end, and
/// shows those near the camera.
/// </summary>
public sealed partial class ContentSequenceManager : Component
{
    const string MainCanvas = "MainCanvas";

    readonly Dictionary<SceneLoad, SequenceInfo> _asopCache = [];

    /// <summary>The strip. Its parent's rectangle says where it begins and how high it lies.</summary>
    public required RectTransform contentHolder;

    bool initDone;
    string? _returnToContentSequence;

    /// <summary>The strip is laid out and the camera in its place.</summary>
    public static event Action? OnInitialLayoutDone;

    /// <summary>The sequences shown, by their scenes' paths, in the order of the strip.</summary>
    public KaprioDictionary<string, SequenceInfo> ActiveSequences { get; private set; } = [];

    GameObject Strip => contentHolder.GameObject;

    /// <summary>The scenes of a hub with these sequences, the main one first.</summary>
    public static string[] ActiveAccessLocators(KaprioDictionary<string, SequenceInfo> sequences) =>
        [AppFlowManager.Instance!.CurrentState!.MainScenePath, .. sequences.Keys];

    public static void SafeDestroy(GameObject component)
    {
        component.SetParent(null);
        component.Destroy();
    }

    /// <summary>Switches off what only a scene of its own needs.</summary>
    public static void RemoveUnwantedComponents(GameObject go)
    {
        if (go.Get<CanvasScaler>() is { } scaler) scaler.Enabled = false;
        foreach (AudioListener listener in go.GetAllInChildren<AudioListener>()) listener.Enabled = false;
    }

    protected override void Awake()
    {
        Strip.ClearChildren();
        ActiveSequences = FindActiveSequences();
        foreach ((int i, (_, SequenceInfo info)) in ActiveSequences.Index())
        {
            info.Index = i;
            info.Placeholder = new GameObject(info.SceneReference.Name + " -- placeholder");
            info.Placeholder.Add<RectTransform>();
            info.Placeholder.SetParent(Strip, keepWorldPlace: false);
        }
        if (AppFlowManager.Instance is { IsLoading: true }) AppFlowManager.OnLoadingEnd += TakeOverWhenLoaded;
        else TakeOver();
    }

    protected override void OnEnable() => TimedEventsManager.OnTimedEventChange += CheckSequences;

    protected override void OnDisable() => TimedEventsManager.OnTimedEventChange -= CheckSequences;

    protected override void OnDestroy() => AppFlowManager.OnLoadingEnd -= TakeOverWhenLoaded;

    protected override void LateUpdate()
    {
        if (!initDone) return;
        RectF view = ContentSequenceManagerCamera.Instance!.Camera.GetOrthoGraphicViewWorldRect();
        Wrap(view);
        SortAndShow(view);
    }

    static KaprioDictionary<string, SequenceInfo> FindActiveSequences()
    {
        var found = new KaprioDictionary<string, SequenceInfo>();
        foreach (SequenceDefinition sequence in AppConfig.Instance.CSMConfig!.Sequences)
            if (SequenceInfo.ActiveScene(sequence) is { } scene)
                found[scene.Path] = new SequenceInfo(sequence, scene);
        return found;
    }

    void TakeOverWhenLoaded(AppFlowState? from, AppFlowState to)
    {
        AppFlowManager.OnLoadingEnd -= TakeOverWhenLoaded;
        _returnToContentSequence = (string?)to.Parameters.GetValueOrDefault(FrameworkParameter.CALLING_OBJECT);
        TakeOver();
    }

    void TakeOver()
    {
        Scene[] present = [.. World.Scenes.All.Where(scene => ActiveSequences.ContainsKey(scene.Path))];
        foreach (SequenceInfo info in ActiveSequences.Values.Where(info => present.All(scene => scene.Path != info.SceneReference.Path)))
            Load(info);
        foreach (Scene scene in present) Prepare(ActiveSequences[scene.Path], scene);
        if (_asopCache.Count == 0) CompleteLayout();
    }

    void Load(SequenceInfo info)
    {
        SceneLoad load = World.Scenes.Load(info.SceneReference.Path, additive: true);
        _asopCache.Add(load, info);
        load.Completed += _ =>
        {
            _asopCache.Remove(load);
            Prepare(info, load.Scene);
            if (_asopCache.Count == 0) CompleteLayout();
        };
    }

    /// <summary>Takes the main canvas out of a sequence's scene and lets the rest go.</summary>
    void Prepare(SequenceInfo info, Scene scene)
    {
        foreach (GameObject root in scene.Roots.ToArray())
        {
            if (root.Name == MainCanvas)
            {
                MoveIntoStrip(info, root, scene.Name);
                continue;
            }
            if (root.Get<OnlyAlone>() is null) Log.Error($"{root} stands beside the {MainCanvas}: the hub leaves it behind.", scene);
            root.IsActive = false;
        }
        if (info.Canvas == null) Log.Error($"{scene.Path} has no {MainCanvas}: its place in the hub stays empty.", scene);
        World.Scenes.Unload(scene);
    }

    void MoveIntoStrip(SequenceInfo info, GameObject canvas, string name)
    {
        if (info.Placeholder != null) SafeDestroy(info.Placeholder);
        RemoveUnwantedComponents(canvas);
        canvas.LocalScale = Vector3.One;
        canvas.SetParent(Strip, keepWorldPlace: false);
        info.Canvas = canvas.Get<Canvas>();
        canvas.SiblingIndex = info.Index;
        canvas.Name = name;
        canvas.Add<ContentSequence>();
    }

    /// <summary>Another day may bring other scenes: then the hub is built afresh.</summary>
    void CheckSequences(TimedEventDefinitionBase[] events, ECallPath callPath)
    {
        Log.Info("Checking if sequences changed.");
        KaprioDictionary<string, SequenceInfo> today = FindActiveSequences();
        if (today.Count == ActiveSequences.Count && today.Keys.All(ActiveSequences.ContainsKey)) return;
        AppFlowManager.Instance!.ReloadState(ActiveAccessLocators(today));
    }
}
