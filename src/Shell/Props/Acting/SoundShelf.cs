/// <summary>
/// All sounds of a scene. They are read one after the other when it begins to play, so that none is late the first time.
/// </summary>
public sealed class SoundShelf : Component
{
    /// <summary>So few at a time that the scene's pictures needn't wait for them.</summary>
    static readonly TaskScheduler unhurried = new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, 2).ConcurrentScheduler;

    public Dictionary<string, Clip> clips = [];

    public static void Fill(SceneBuilder scene, GameObject room, string folder = "sounds")
    {
        folder = Path.Combine(AppContext.BaseDirectory, scene.File(folder));
        if (Directory.Exists(folder))
            room.Add<SoundShelf>(shelf => shelf.clips = Directory.EnumerateFiles(folder, "*.ogg")
                .ToDictionary(file => Path.GetFileNameWithoutExtension(file), Clip.Load));
    }

    public Clip? Find(string name)
    {
        if (clips.TryGetValue(name, out Clip? clip)) return clip;
        Log.Error($"{this} has no sound '{name}'.", this);
        return null;
    }

    /// <summary>A room of the hub starts when the child comes near it.</summary>
    protected override void Start()
    {
        foreach (Clip clip in clips.Values)
            Task.Factory.StartNew(() => clip.GetReady(), CancellationToken.None, TaskCreationOptions.None, unhurried);
    }
}
