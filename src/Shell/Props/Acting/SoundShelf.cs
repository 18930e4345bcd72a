/// <summary>All sounds of a scene. They are read while it already opens, so that none is late the first time.</summary>
public sealed class SoundShelf : Component
{
    public Dictionary<string, Task<Clip>> clips = [];

    public static void Fill(SceneBuilder scene, GameObject room, string folder = "sounds")
    {
        folder = Path.Combine(AppContext.BaseDirectory, scene.File(folder));
        if (Directory.Exists(folder))
            room.Add<SoundShelf>(shelf => shelf.clips = Directory.EnumerateFiles(folder, "*.ogg")
                .ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => Task.Run(() => Clip.Load(file))));
    }

    public Clip? Find(string name)
    {
        if (clips.TryGetValue(name, out Task<Clip>? clip)) return clip.Result;
        Log.Error($"{this} has no sound '{name}'.", this);
        return null;
    }
}
