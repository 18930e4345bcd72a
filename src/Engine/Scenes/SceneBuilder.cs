namespace Pao.Engine;

/// <summary>What a scene is put together with. Nothing wakes before the whole scene stands.</summary>
public sealed class SceneBuilder(Scene scene)
{
    public Scene Scene => scene;

    public GameObject Add(string name, GameObject? parent = null) => new(name, parent);

    /// <summary>An object with one component, named after it.</summary>
    public T Add<T>(Action<T>? setUp = null) where T : Component, new() => new GameObject(typeof(T).Name).Add(setUp);

    /// <summary>A file that lies beside the scene's class.</summary>
    public string File(string name) => System.IO.Path.Combine(scene.Folder, name);

    /// <summary>A sound from the folder "sounds" beside the scene's class: <c>scene.Sound("pop")</c>.</summary>
    public Clip Sound(string name) => Clip.Load(File($"sounds/{name}.ogg"));
}
