namespace Mox.Kaprio;

/// <summary>Notes at the start which packages the build has.</summary>
public static class EnabledPackagesInformer
{
    public static void Run()
    {
        LogUtils.Log("New scena analytics (services) present.");
        LogUtils.Log("Scena SVG present.");
    }
}

/// <summary>Switches itself off: it is only there to be found on an object.</summary>
public sealed class GameObjectDebugger : Component
{
    protected override void Awake() => Enabled = false;
}

/// <summary>Names the field that takes over the picture of the one it marks.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MigrateVectorImageToScenaAttribute(string scenaSVGFieldName) : Attribute
{
    public string ScenaSVGFieldName => scenaSVGFieldName;
}
