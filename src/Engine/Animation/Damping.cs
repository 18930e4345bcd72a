namespace Pao.Engine;

/// <summary>Comes after something that moves, like on a soft spring that never swings beyond it.</summary>
/// <example>height = Damping.Towards(target.Position.Y, height, ref speed, 0.3f, Time.Delta);</example>
public static class Damping
{
    /// <param name="speed">Kept by the caller from one call to the next.</param>
    /// <param name="time">About how long it takes to arrive.</param>
    /// <param name="seconds">Since the last call.</param>
    public static float Towards(float target, float now, ref float speed, float time, float seconds)
    {
        // A critically damped spring, solved exactly, so that no step is too long for it.
        float stiffness = 2 / Math.Max(time, 0.0001f), fading = MathF.Exp(-stiffness * seconds);
        float way = now - target, pull = (speed + stiffness * way) * seconds;
        speed = (speed - stiffness * pull) * fading;
        return target + (way + pull) * fading;
    }

    /// <inheritdoc cref="Towards(float, float, ref float, float, float)"/>
    public static Vector3 Towards(Vector3 target, Vector3 now, ref Vector3 speed, float time, float seconds) => new(
        Towards(target.X, now.X, ref speed.X, time, seconds),
        Towards(target.Y, now.Y, ref speed.Y, time, seconds),
        Towards(target.Z, now.Z, ref speed.Z, time, seconds));
}
