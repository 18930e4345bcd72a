namespace Pao.Engine;

/// <summary><c>boat.MoveTo(pier, 2, Ease.InOutSine)</c>, <c>lift.MoveTo(Axis.Y, 3, 0.5f)</c></summary>
public static class MoveTweens
{
    public static Tween MoveTo(this EngineObject target, Vector3 to, float seconds = 1, Ease? ease = null, Space space = Space.World) =>
        Start(target, Axis.All, Glide.To, to, seconds, ease, space);

    /// <summary>Leaves the other axes alone.</summary>
    public static Tween MoveTo(this EngineObject target, Axis axis, float to, float seconds, Ease? ease = null,
        Space space = Space.World) =>
        Start(target, axis, Glide.To, new Vector3(to), seconds, ease, space);

    /// <summary>Leaves the axes alone in which it doesn't go.</summary>
    public static Tween MoveBy(this EngineObject target, Vector3 by, float seconds = 1, Ease? ease = null, Space space = Space.World)
    {
        // Carried out in the parent's space, so that it goes along with a parent that moves.
        if (space == Space.World && Tweens.ObjectOf(target).Parent is { } parent)
            by = Vector3.TransformNormal(by, Matrix.Invert(parent.WorldMatrix));
        if (!float.IsFinite(by.LengthSquared())) by = Vector3.Zero; // Nothing goes anywhere in what is squeezed to nothing.
        return Start(target, Axes.Of(by), Glide.By, by, seconds, ease, Space.Local);
    }

    /// <summary>Puts it there at once and brings it back to where it stands now.</summary>
    public static Tween MoveFrom(this EngineObject target, Vector3 from, float seconds = 1, Ease? ease = null, Space space = Space.World) =>
        Start(target, Axis.All, Glide.From, from, seconds, ease, space);

    public static Tween MoveFrom(this EngineObject target, Axis axis, float from, float seconds, Ease? ease = null,
        Space space = Space.World) =>
        Start(target, axis, Glide.From, new Vector3(from), seconds, ease, space);

    /// <param name="fromHere">Goes to the line first; else it jumps to its start.</param>
    /// <param name="turns">Points its x axis along the line.</param>
    public static Tween MoveAlong(
        this EngineObject target, PathLine line, float seconds = 1, Ease? ease = null, bool fromHere = false, bool turns = false) =>
        World.Current.Tweens.Start(new PathTween(
            target, PlaceProperty.Position, line.Spline, line.GameObject, seconds, ease, fromHere, turns));

    /// <summary>Along a smooth line through these points.</summary>
    public static Tween MoveAlong(
        this EngineObject target, Vector3[] points, float seconds = 1, Ease? ease = null, Space space = Space.World, bool turns = false) =>
        World.Current.Tweens.Start(new PathTween(
            target, PlaceProperty.PositionIn(space), new Spline(points), null, seconds, ease, fromHere: true, turns));

    /// <summary>A knock in a direction of the parent's space.</summary>
    public static Tween PunchPosition(this EngineObject target, Vector3 by, float seconds = 1) =>
        Tweens.Wobble(target, PlaceProperty.LocalPosition, by, seconds, WobbleTween.Punch);

    public static Tween ShakePosition(this EngineObject target, Vector3 by, float seconds = 1) =>
        Tweens.Wobble(target, PlaceProperty.LocalPosition, by, seconds, WobbleTween.Shake);

    static Tween Start(EngineObject target, Axis axes, Glide way, Vector3 value, float seconds, Ease? ease, Space space) =>
        Tweens.Glide(target, PlaceProperty.PositionIn(space), axes, way, value, seconds, ease);
}
