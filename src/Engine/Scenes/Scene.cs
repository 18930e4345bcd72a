namespace Pao.Engine;

/// <summary>A room, a game or a menu: a drawing brought to life. <see cref="Build"/> puts it together; then all of it wakes.</summary>
/// <remarks>Build may run beside the main thread: it makes objects and sets fields, and touches nothing that is alive.</remarks>
public abstract class Scene
{
    internal readonly List<GameObject> RootList = [];

    /// <summary>Its address: "Assets/Hub/Kitchen.scena".</summary>
    public abstract string Path { get; }

    public string Name => System.IO.Path.GetFileNameWithoutExtension(Path);

    /// <summary>Where its drawings and sounds lie: the folder of its class.</summary>
    public virtual string Folder => AppFiles.PathOf([.. (GetType().Namespace ?? "").Split('.').Skip(1)]);

    public IReadOnlyList<GameObject> Roots => RootList;

    public bool IsLoaded { get; internal set; }

    /// <summary>Stays when another scene takes the place of all.</summary>
    public bool IsKept { get; set; }

    /// <summary>The scene whose <see cref="Build"/> runs on this thread.</summary>
    public static Scene? BeingBuilt => SceneAssembly.Scene;

    protected abstract void Build(SceneBuilder scene);

    internal void Build()
    {
        using (SceneAssembly.Begin(this)) Build(new SceneBuilder(this));
    }
}

/// <summary>A scene that starts with nothing in it.</summary>
public sealed class EmptyScene(string path) : Scene
{
    public override string Path => path;

    protected override void Build(SceneBuilder scene) { }
}
