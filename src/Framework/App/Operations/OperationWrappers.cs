namespace Mox.Kaprio.App.Operations;

/// <summary>A scene on its way in or out, as the app flow waits for it.</summary>
public abstract class OperationWrapperBase
{
    protected bool _operationDone;

    public bool IsDone => _operationDone;

    /// <summary>Set when done.</summary>
    public object? Product { get; protected set; }

    public abstract void Update(float deltaTime);
}

public sealed class FreeSceneWrapper : OperationWrapperBase
{
    readonly SceneUnload _operation;

    public FreeSceneWrapper(string scenePath)
    {
        _operation = World.Scenes.Unload(scenePath);
        _operation.Completed += _ => AppFlowManager.RaiseSceneUnloaded(scenePath);
    }

    public override void Update(float deltaTime)
    {
        if (!_operation.IsDone) return;
        _operationDone = true;
        Product = _operation;
    }
}

public sealed class LoadSceneWrapper : OperationWrapperBase
{
    readonly SceneLoad _operation;

    /// <param name="loadAsDisabled">The scene arrives with its roots switched off; else it waits for <see cref="Activate"/>.</param>
    public LoadSceneWrapper(string sceneAL, bool loadAsDisabled)
    {
        AssetLocatorStringUtils.ParseAssetLocatorString(sceneAL, out _, out string path);
        _operation = World.Scenes.Load(path, additive: true);
        _operation.AllowActivation = loadAsDisabled;
        _operation.Completed += load => AppFlowManager.RaiseSceneLoaded(load.Scene);
        if (loadAsDisabled) _operation.Completed += load => load.Scene.SwitchOffRoots();
        // What it makes when it starts belongs to it.
        else _operation.Completed += load => World.Scenes.Active = load.Scene;
    }

    public void Activate() => _operation.AllowActivation = true;

    public override void Update(float deltaTime)
    {
        if (!_operation.IsDone && (_operation.AllowActivation || _operation.Progress < 0.9f)) return;
        _operationDone = true;
        Product = _operation;
    }
}

static class SceneSwitch
{
    public static void SwitchOffRoots(this Scene scene)
    {
        foreach (GameObject root in scene.Roots.ToArray()) root.IsActive = false; // what stops may let go of its children
    }
}
