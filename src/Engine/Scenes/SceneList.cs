namespace Pao.Engine;

/// <summary>All scenes that the program knows, by path and by name.</summary>
public sealed class SceneList
{
    readonly List<(string Path, string Name, Func<Scene> Make)> scenes = [];

    public IEnumerable<string> Paths => scenes.Select(scene => scene.Path);

    public SceneList Add<T>() where T : Scene, new() => Add(() => new T());

    public SceneList Add(Func<Scene> make)
    {
        Scene sample = make();
        if (scenes.Any(scene => scene.Path == sample.Path))
            throw new ArgumentException($"Two scenes have the path {sample.Path}.");
        scenes.Add((sample.Path, sample.Name, make));
        return this;
    }

    public SceneList Add(SceneList others)
    {
        foreach ((_, _, Func<Scene> make) in others.scenes) Add(make);
        return this;
    }

    public bool Contains(string pathOrName) => scenes.Any(scene => scene.Path == pathOrName || scene.Name == pathOrName);

    public Scene Make(string pathOrName)
    {
        foreach ((string path, string name, Func<Scene> make) in scenes)
            if (path == pathOrName || name == pathOrName)
                return make();
        throw new ArgumentException($"There is no scene '{pathOrName}'.");
    }
}
