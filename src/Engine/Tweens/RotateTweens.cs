namespace Pao.Engine;

/// <summary>
/// In degrees, counter-clockwise in the picture's plane unless another axis is named:
/// <c>door.RotateTo(-30, 0.4f)</c>, <c>wheel.RotateBy(360, 2, Ease.Linear).Loop()</c>
/// </summary>
public static class RotateTweens
{
    /// <summary>Turns the shorter way round.</summary>
    public static Tween RotateTo(this EngineObject target, float to, float seconds = 1, Ease? ease = null, Space space = Space.Local) =>
        target.RotateTo(Axis.Z, to, seconds, ease, space);

    public static Tween RotateTo(this EngineObject target, Axis axis, float to, float seconds, Ease? ease = null,
        Space space = Space.Local) =>
        Start(target, axis, Glide.To, to, seconds, ease, space);

    /// <summary>More than a full turn is fine.</summary>
    public static Tween RotateBy(this EngineObject target, float by, float seconds = 1, Ease? ease = null) =>
        target.RotateBy(Axis.Z, by, seconds, ease);

    public static Tween RotateBy(this EngineObject target, Axis axis, float by, float seconds, Ease? ease = null) =>
        Start(target, axis, Glide.By, by, seconds, ease, Space.Local);

    /// <summary>Turns it there at once and brings it back to its present angle.</summary>
    public static Tween RotateFrom(this EngineObject target, float from, float seconds = 1, Ease? ease = null) =>
        Start(target, Axis.Z, Glide.From, from, seconds, ease, Space.Local);

    public static Tween PunchRotation(this EngineObject target, float by, float seconds = 1) =>
        Tweens.Wobble(target, PlaceProperty.LocalRotation, new Vector3(0, 0, by), seconds, WobbleTween.Punch);

    public static Tween ShakeRotation(this EngineObject target, float by, float seconds = 1) =>
        Tweens.Wobble(target, PlaceProperty.LocalRotation, new Vector3(0, 0, by), seconds, WobbleTween.Shake);

    static Tween Start(EngineObject target, Axis axis, Glide way, float value, float seconds, Ease? ease, Space space) =>
        Tweens.Glide(target, PlaceProperty.RotationIn(space), axis, way, new Vector3(value), seconds, ease);
}
