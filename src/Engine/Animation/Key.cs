namespace Pao.Engine;

/// <summary>
/// A value at a time of an animation, written <c>(0.3f, 40)</c> or <c>(0.3f, 40, Ease.OutBack)</c>. The easing leads to this key from the
/// one before.
/// </summary>
public readonly record struct Key<T>(float Time, T Value, Ease? Ease = null)
{
    public static implicit operator Key<T>((float Time, T Value) key) => new(key.Time, key.Value);

    public static implicit operator Key<T>((float Time, T Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);
}

/// <summary>A shift at a time of an animation, in world units: <c>(0.3f, 0, 1.5f)</c>.</summary>
public readonly record struct MoveKey(float Time, float X, float Y, Ease? Ease = null)
{
    public static implicit operator MoveKey((float Time, float X, float Y) key) => new(key.Time, key.X, key.Y);

    public static implicit operator MoveKey((float Time, float X, float Y, Ease Ease) key) => new(key.Time, key.X, key.Y, key.Ease);
}
