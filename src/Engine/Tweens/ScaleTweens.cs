namespace Pao.Engine;

/// <summary><c>bubble.ScaleFrom(0, 0.5f, Ease.OutBack)</c>, <c>button.PunchScale(0.2f, 0.5f)</c></summary>
public static class ScaleTweens
{
    public static Tween ScaleTo(this EngineObject target, float to, float seconds = 1, Ease? ease = null) =>
        target.ScaleTo(new Vector3(to), seconds, ease);

    public static Tween ScaleTo(this EngineObject target, Vector3 to, float seconds = 1, Ease? ease = null) =>
        Start(target, Axis.All, Glide.To, to, seconds, ease);

    /// <summary>Leaves the other axes alone.</summary>
    public static Tween ScaleTo(this EngineObject target, Axis axis, float to, float seconds, Ease? ease = null) =>
        Start(target, axis, Glide.To, new Vector3(to), seconds, ease);

    /// <summary>To so many times its present scale.</summary>
    public static Tween ScaleBy(this EngineObject target, float factor, float seconds = 1, Ease? ease = null) =>
        Start(target, Axis.All, Glide.Times, new Vector3(factor), seconds, ease);

    /// <summary>Gives it this scale at once and brings it back to the present one.</summary>
    public static Tween ScaleFrom(this EngineObject target, float from, float seconds = 1, Ease? ease = null) =>
        Start(target, Axis.All, Glide.From, new Vector3(from), seconds, ease);

    /// <summary>Swells and shrinks around its scale and comes to rest on it.</summary>
    public static Tween PunchScale(this EngineObject target, float by, float seconds = 1) =>
        target.PunchScale(new Vector3(by), seconds);

    public static Tween PunchScale(this EngineObject target, Vector3 by, float seconds = 1) =>
        Tweens.Wobble(target, PlaceProperty.Scale, by, seconds, WobbleTween.Punch);

    static Tween Start(EngineObject target, Axis axes, Glide way, Vector3 value, float seconds, Ease? ease) =>
        Tweens.Glide(target, PlaceProperty.Scale, axes, way, value, seconds, ease);
}
