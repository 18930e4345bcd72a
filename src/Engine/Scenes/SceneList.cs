/*
 * Maps each scene path to a function that makes the scene, in the order of adding. The Add
 * overloads all end in the one that takes a path and refuses a duplicate. Contains and Make both
 * look up through Find, and Make runs the function anew each time.
 */
namespace Pao.Engine;

/// <summary>All scenes that the program knows, by path and by name.</summary>
public sealed class SceneList
{
    readonly OrderedDictionary<string, Func<Scene>> scenes = [];

    public IEnumerable<string> Paths => scenes.Keys;

    public SceneList Add<T>() where T : Scene, new() => Add(() => new T());

    /// <summary>
    /// Makes one scene only to read its path, then drops it.
    /// </summary>
    public SceneList Add(Func<Scene> make) => Add(make().Path, make);

    /// <summary>A scene whose path is known without making it.</summary>
    public SceneList Add(string path, Func<Scene> make) =>
        scenes.TryAdd(path, make) ? this : throw new ArgumentException($"Two scenes have the path {path}.");

    public SceneList Add(SceneList others)
    {
        foreach ((string path, Func<Scene> make) in others.scenes) Add(path, make);
        return this;
    }

    public bool Contains(string pathOrName) => Find(pathOrName) is not null;

    public Scene Make(string pathOrName) =>
        Find(pathOrName) is { } path ? scenes[path]()
            : throw new ArgumentException($"There is no scene '{pathOrName}'. All stand in src/Play/AllScenes.cs.");

    /// <summary>
    /// A full path wins over a name. "Kitchen" finds "Assets/Hub/Kitchen.scena"; of two paths with
    /// that name, the first added is taken.
    /// </summary>
    string? Find(string pathOrName) => scenes.ContainsKey(pathOrName) ? pathOrName
        : scenes.Keys.FirstOrDefault(path => Path.GetFileNameWithoutExtension(path) == pathOrName);
}
