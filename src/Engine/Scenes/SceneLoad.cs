namespace Pao.Engine;

/// <summary>
/// A scene on its way in. It is built in the background; then it wakes, unless <see cref="AllowActivation"/> holds it back.
/// </summary>
public sealed class SceneLoad : ICompletion
{
    static int building;

    readonly Task build;

    internal SceneLoad(Scene scene, bool inBackground)
    {
        Scene = scene;
        build = inBackground ? Task.Run(Build) : Task.CompletedTask;
        if (!inBackground) Build();
    }

    /// <summary>When the scene has woken, before anything in it starts.</summary>
    public event Action<SceneLoad>? Completed;

    public Scene Scene { get; }

    public bool Additive { get; internal set; }

    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; private set; }

    /// <summary>Stays at 0.9 while activation is held back.</summary>
    public float Progress => IsDone ? 1 : IsBuilt ? 0.9f : 0.4f;

    internal bool IsBuilt => build.IsCompleted;

    /// <summary>Whether any scene is.</summary>
    internal static bool IsBuilding => Volatile.Read(ref building) > 0;

    internal void Finish()
    {
        IsDone = true;
        Lifecycle.Guard(Completed, this, $"Completed of the load of {Scene.Path}");
    }

    void Build()
    {
        Interlocked.Increment(ref building);
        try
        {
            Scene.Build();
        }
        catch (Exception e)
        {
            // What stands so far is still shown: a child is better off with half a room than with a loading screen for ever.
            Log.Error(e, $"Building {Scene.Path} failed", Scene);
        }
        finally
        {
            Interlocked.Decrement(ref building);
        }
    }
}

/// <summary>A scene on its way out.</summary>
public sealed class SceneUnload : ICompletion
{
    internal SceneUnload(Scene scene) => Scene = scene;

    public event Action<SceneUnload>? Completed;

    public Scene Scene { get; }

    public bool IsDone { get; private set; }

    internal void Finish()
    {
        IsDone = true;
        Lifecycle.Guard(Completed, this, $"Completed of the unload of {Scene.Path}");
    }
}
