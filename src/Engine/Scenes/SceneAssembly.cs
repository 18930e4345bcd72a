namespace Pao.Engine;

/// <summary>While it runs on a thread, objects made there belong to its scene and don't wake.</summary>
readonly struct SceneAssembly : IDisposable
{
    [ThreadStatic] static Scene? current;

    readonly Scene? before;

    SceneAssembly(Scene? before) => this.before = before;

    public static Scene? Scene => current;

    public static bool IsRunning => current is not null;

    public static SceneAssembly Begin(Scene scene)
    {
        var outer = new SceneAssembly(current);
        current = scene;
        return outer;
    }

    public void Dispose() => current = before;
}
