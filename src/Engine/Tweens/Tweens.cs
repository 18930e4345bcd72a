namespace Pao.Engine;

/// <summary>Stops and pauses the tweens of an object or a scene: all, or those of one name.</summary>
public static class Tweens
{
    public static void StopTweens(this EngineObject target, string? name = null, bool withChildren = false)
    {
        foreach (Tween tween in World.Current.Tweens.All)
            if (IsMeant(tween, target, name, withChildren))
                tween.Stop();
    }

    public static void PauseTweens(this EngineObject target, string? name = null, bool withChildren = false)
    {
        foreach (Tween tween in World.Current.Tweens.All)
            if (IsMeant(tween, target, name, withChildren))
                tween.Pause();
    }

    public static void ResumeTweens(this EngineObject target, string? name = null, bool withChildren = false)
    {
        foreach (Tween tween in World.Current.Tweens.All)
            if (IsMeant(tween, target, name, withChildren))
                tween.Resume();
    }

    public static bool IsTweening(this EngineObject target, string? name = null, bool withChildren = false)
    {
        foreach (Tween tween in World.Current.Tweens.All)
            if (!tween.IsDone && IsMeant(tween, target, name, withChildren))
                return true;
        return false;
    }

    public static void StopTweens(this Scene scene, string? name = null)
    {
        foreach (GameObject root in scene.Roots) root.StopTweens(name, withChildren: true);
    }

    public static void PauseTweens(this Scene scene, string? name = null)
    {
        foreach (GameObject root in scene.Roots) root.PauseTweens(name, withChildren: true);
    }

    public static void ResumeTweens(this Scene scene, string? name = null)
    {
        foreach (GameObject root in scene.Roots) root.ResumeTweens(name, withChildren: true);
    }

    internal static GameObject ObjectOf(EngineObject target) => target as GameObject ?? ((Component)target).GameObject;

    internal static Tween Glide(
        EngineObject target, PlaceProperty property, Axis axes, Glide way, Vector3 value, float seconds, Ease? ease) =>
        World.Current.Tweens.Start(new GlideTween(target, property, axes, way, value, seconds, ease));

    internal static Tween Wobble(
        EngineObject target, PlaceProperty property, Vector3 amount, float seconds, Func<float, float, Vector3> wave) =>
        World.Current.Tweens.Start(new WobbleTween(target, property, Axes.Of(amount), amount, seconds, wave));

    static bool IsMeant(Tween tween, EngineObject target, string? name, bool withChildren)
    {
        GameObject o = ObjectOf(target);
        return (name is null || tween.Name == name) && (withChildren ? tween.Target.IsWithin(o) : ReferenceEquals(tween.Target, o));
    }
}
