using Mox.Kaprio.App;

namespace Mox.Kaprio;

/// <summary>Takes its object, with all developer tools below it, out of release builds.</summary>
public sealed class RemoveFromRelease : Component
{
    public static RemoveFromRelease? Instance { get; private set; }

    protected override void Awake()
    {
        if (Instance != null) LogUtils.LogError("Reinitializing single reference.", this);
        else Instance = this;
        if (AppConfig.IsReleaseBuild) GameObject.Destroy();
    }

    protected override void OnDestroy()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
