namespace Pao.Engine;

/// <summary><c>lamp.TweenValue(0, 1, 0.5f, SetGlow)</c>: calls the method with the value in every frame.</summary>
public static class ValueTweens
{
    public static Tween TweenValue(
        this EngineObject target, float from, float to, float seconds, Action<float> step, Ease? ease = null) =>
        Start(target, from, to, seconds, step, ease, MathHelper.Lerp, static (a, b) => MathF.Abs(b - a));

    public static Tween TweenValue(
        this EngineObject target, Vector2 from, Vector2 to, float seconds, Action<Vector2> step, Ease? ease = null) =>
        Start(target, from, to, seconds, step, ease, Vector2.Lerp, Vector2.Distance);

    public static Tween TweenValue(
        this EngineObject target, Vector3 from, Vector3 to, float seconds, Action<Vector3> step, Ease? ease = null) =>
        Start(target, from, to, seconds, step, ease, Vector3.Lerp, Vector3.Distance);

    public static Tween TweenValue(
        this EngineObject target, Color from, Color to, float seconds, Action<Color> step, Ease? ease = null) =>
        Start(target, from, to, seconds, step, ease, Color.Lerp, static (a, b) => Vector4.Distance(a.ToVector4(), b.ToVector4()));

    static Tween Start<T>(
        EngineObject target, T from, T to, float seconds, Action<T> step, Ease? ease, Func<T, T, float, T> blend,
        Func<T, T, float> distance) =>
        World.Current.Tweens.Start(new ValueTween<T>(target, from, to, seconds, ease, step, blend, distance));
}
