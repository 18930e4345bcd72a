namespace Pao.Engine;

/// <summary>Loads, frees and searches scenes.</summary>
public sealed partial class SceneManager
{
    readonly SceneList list;
    readonly bool inBackground;
    readonly List<Scene> loaded = [];
    readonly List<SceneLoad> loads = [];
    readonly List<SceneUnload> unloads = [];

    internal SceneManager(SceneList list, bool inBackground)
    {
        (this.list, this.inBackground) = (list, inBackground);
        Persistent.IsLoaded = true;
        Active = Persistent;
    }

    /// <summary>When a scene has woken, before anything in it starts.</summary>
    public event Action<Scene>? Loaded;

    public event Action<Scene>? Unloaded;

    /// <summary>Holds what survives every load.</summary>
    public Scene Persistent { get; } = new EmptyScene("Persistent");

    /// <summary>New objects without a parent go here.</summary>
    public Scene Active { get; set; }

    /// <summary>In the order of loading, without the persistent one.</summary>
    public IReadOnlyList<Scene> All => loaded;

    public SceneList List => list;

    public bool IsLoading => loads.Count > 0;

    public Scene? Get(string pathOrName) => loaded.Find(scene => scene.Path == pathOrName || scene.Name == pathOrName);

    /// <summary>Loads a scene beside the present ones, or (unless <paramref name="additive"/>) in the place of them all.</summary>
    public SceneLoad Load(string pathOrName, bool additive = false) => Load(list.Make(pathOrName), additive);

    public SceneLoad Load(Scene scene, bool additive = false)
    {
        var load = new SceneLoad(scene, additive, inBackground);
        loads.Add(load);
        return load;
    }

    public SceneUnload Unload(string pathOrName) =>
        Unload(Get(pathOrName) ?? throw new ArgumentException($"The scene '{pathOrName}' is not loaded."));

    public SceneUnload Unload(Scene scene)
    {
        var unload = new SceneUnload(scene);
        unloads.Add(unload);
        return unload;
    }

    /// <summary>Takes finished loads in and frees what is to go. Once a frame, before anything else.</summary>
    internal void Advance()
    {
        while (unloads.Count > 0)
        {
            SceneUnload unload = unloads[0];
            unloads.RemoveAt(0);
            Free(unload.Scene);
            unload.Finish();
        }

        for (int i = 0; i < loads.Count; i++)
            if (loads[i] is { IsBuilt: true, AllowActivation: true } load)
            {
                loads.RemoveAt(i--);
                Activate(load);
            }
    }

    internal void FreeAll()
    {
        foreach (Scene scene in loaded.ToArray()) Free(scene);
        Lifecycle.DestroyAll(Persistent);
    }

    void Activate(SceneLoad load)
    {
        if (!load.Additive)
            foreach (Scene scene in loaded.ToArray())
                Free(scene);

        load.Scene.IsLoaded = true;
        loaded.Add(load.Scene);
        if (!load.Additive || loaded.Count == 1) Active = load.Scene;
        Lifecycle.WakeAll(load.Scene);
        Lifecycle.Guard(Loaded, load.Scene, "Loaded");
        load.Finish();
    }

    void Free(Scene scene)
    {
        if (!scene.IsLoaded) return;
        Lifecycle.DestroyAll(scene);
        scene.IsLoaded = false;
        loaded.Remove(scene);
        if (Active == scene) Active = loaded.Count > 0 ? loaded[0] : Persistent;
        Lifecycle.Guard(Unloaded, scene, "Unloaded");
    }
}
