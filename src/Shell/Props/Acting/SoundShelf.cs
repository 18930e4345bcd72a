/// <summary>
/// All sounds of a scene. They are read one after the other while it already plays; what is wanted before its turn is read at once.
/// </summary>
public sealed class SoundShelf : Component
{
    /// <summary>Many rooms open together, and their drawings are needed first.</summary>
    static readonly TaskScheduler unhurried = new ConcurrentExclusiveSchedulerPair(TaskScheduler.Default, 2).ConcurrentScheduler;

    public Dictionary<string, Lazy<Clip>> clips = [];

    public static void Fill(SceneBuilder scene, GameObject room, string folder = "sounds")
    {
        folder = Path.Combine(AppContext.BaseDirectory, scene.File(folder));
        if (!Directory.Exists(folder)) return;
        Dictionary<string, Lazy<Clip>> clips = Directory.EnumerateFiles(folder, "*.ogg")
            .ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => new Lazy<Clip>(() => Clip.Load(file)));
        room.Add<SoundShelf>(shelf => shelf.clips = clips);
        foreach (Lazy<Clip> clip in clips.Values)
            Task.Factory.StartNew(() => clip.Value, CancellationToken.None, TaskCreationOptions.None, unhurried);
    }

    public Clip? Find(string name)
    {
        if (clips.TryGetValue(name, out Lazy<Clip>? clip)) return clip.Value;
        Log.Error($"{this} has no sound '{name}'.", this);
        return null;
    }
}
