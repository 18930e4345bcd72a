namespace Pao.Engine;

/// <summary>Loads, frees and searches scenes.</summary>
public sealed partial class SceneManager
{
    readonly SceneList list;
    readonly bool inBackground;
    readonly List<Scene> loaded = [];
    readonly List<SceneLoad> loads = [];
    readonly Dictionary<string, SceneLoad> prepared = [];
    readonly List<SceneUnload> unloads = [];

    /// <summary>The last active one, kept scenes aside: what it changes about time, physics and loudness ends with it.</summary>
    Scene? ruling;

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
    public Scene Active
    {
        get;
        set
        {
            field = value;
            if (!value.IsKept) ruling = value;
        }
    }

    /// <summary>In the order of loading, without the persistent one.</summary>
    public IReadOnlyList<Scene> All => loaded;

    public SceneList List => list;

    public bool IsLoading => loads.Count > 0;

    public Scene? Get(string pathOrName) => loaded.Find(scene => scene.Path == pathOrName || scene.Name == pathOrName);

    /// <summary>Play goes on while scenes are built and pictures are painted.</summary>
    internal bool LoadsInBackground => inBackground;

    /// <summary>Whether what was prepared could be shown at once.</summary>
    public bool HasPrepared => prepared.Count > 0 && prepared.Values.All(load => load.IsBuilt) && Graphics.HasAllPictures;

    /// <summary>Builds a scene beside play, so that its next load need not wait for it. For one that is sure to be wanted soon.</summary>
    public void Prepare(string pathOrName)
    {
        Scene scene = list.Make(pathOrName);
        if (!prepared.ContainsKey(scene.Path)) prepared[scene.Path] = new SceneLoad(scene, inBackground);
    }

    /// <summary>The next load of the scene's path brings this very one.</summary>
    public void Prepare(Scene scene) => prepared[scene.Path] = new SceneLoad(scene, inBackground);

    /// <summary>
    /// Loads a scene beside the present ones, or (unless <paramref name="additive"/>) in the place of all that aren't kept.
    /// </summary>
    public SceneLoad Load(string pathOrName, bool additive = false)
    {
        Scene scene = list.Make(pathOrName);
        return Take(prepared.Remove(scene.Path, out SceneLoad? load) ? load : new SceneLoad(scene, inBackground), additive);
    }

    public SceneLoad Load(Scene scene, bool additive = false) => Take(new SceneLoad(scene, inBackground), additive);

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

    SceneLoad Take(SceneLoad load, bool additive)
    {
        load.Additive = additive;
        loads.Add(load);
        return load;
    }

    void Activate(SceneLoad load)
    {
        if (!load.Additive)
            foreach (Scene scene in loaded.Where(scene => !scene.IsKept || scene.Path == load.Scene.Path).ToArray())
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
        HashSet<Type> kinds =
            [.. scene.Roots.SelectMany(root => root.SelfAndDescendants()).SelectMany(o => o.Components).Select(c => c.GetType())];
        Lifecycle.DestroyAll(scene);
        StaticReferences.Forget(kinds);
        scene.IsLoaded = false;
        loaded.Remove(scene);
        if (ruling == scene) World.Current.ResetRules();
        if (Active == scene) Active = loaded.Count > 0 ? loaded[0] : Persistent;
        Lifecycle.Guard(Unloaded, scene, "Unloaded");
    }
}
