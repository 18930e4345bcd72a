namespace Pao.Shell;

/// <summary>Gives its camera another size of view on screens of certain shapes.</summary>
[Requires(typeof(Camera))]
public sealed class CameraProjectionSizeByAspect : Component
{
    public enum Aspect { _4_3, _3_2, _16_9, wide }

    /// <param name="projectionSize">Half the height of the view, in world units.</param>
    public readonly record struct AspectOverride(Aspect aspectRatio, float projectionSize);

    /// <summary>The first that fits counts; without one the size stays.</summary>
    public List<AspectOverride> aspectsToOverride = [];

    public static Aspect GetCurrentAspectRatio(Camera cam) => cam.Aspect switch
    {
        >= 2 => Aspect.wide,
        >= 1.7f => Aspect._16_9,
        >= 1.49f => Aspect._3_2,
        _ => Aspect._4_3,
    };

    public void SetOverridenProjectionSize()
    {
        Camera cam = Need<Camera>();
        Aspect aspect = GetCurrentAspectRatio(cam);
        foreach (AspectOverride entry in aspectsToOverride)
        {
            if (entry.aspectRatio != aspect) continue;
            cam.OrthographicSize = entry.projectionSize;
            return;
        }
    }

    protected override void Start() => SetOverridenProjectionSize();
}
