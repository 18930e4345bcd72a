namespace Pao.Rooms.Props;

/// <summary>All sounds of a room, loaded with it, so that none is late the first time.</summary>
public sealed class SoundShelf : Component
{
    public Dictionary<string, Clip> clips = [];

    public static SoundShelf Load(SceneBuilder scene, GameObject room) => room.Add<SoundShelf>(shelf =>
        shelf.clips = Directory.EnumerateFiles(Path.Combine(AppContext.BaseDirectory, scene.File("sounds")), "*.ogg")
            .AsParallel().Select(Clip.Load).ToDictionary(clip => clip.Name));

    public Clip? Find(string name)
    {
        if (clips.TryGetValue(name, out Clip? clip)) return clip;
        Log.Error($"{this} has no sound '{name}'.", this);
        return null;
    }
}
