/*
 * Fill reads a folder's ogg files into a component on the room; Noises finds it among its parents
 * and asks it for clips by file name without ending.
 */
namespace Pao.Shell;

/// <summary>All sounds of a scene, by their names.</summary>
public sealed class SoundShelf : Component
{
    public required Dictionary<string, Clip> clips;

    public static void Fill(SceneBuilder scene, GameObject room, string folder = "sounds")
    {
        folder = scene.File(folder);
        // Without the folder the room gets no shelf, and Noises then plays null.
        if (Directory.Exists(folder))
            room.Add(new SoundShelf
            {
                clips = Directory.EnumerateFiles(folder, "*.ogg")
                    .ToDictionary(file => Path.GetFileNameWithoutExtension(file), Clip.Load),
            });
    }

    public Clip? Find(string name)
    {
        if (clips.TryGetValue(name, out Clip? clip)) return clip;
        Log.Error($"{this} has no sound '{name}'.", this);
        return null;
    }
}
