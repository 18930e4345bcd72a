namespace Pao.Engine;

/// <summary>
/// Beside what takes drags, in the way of a thumb that pushes the view: a quick pull to the side goes to whatever takes drags behind it.
/// </summary>
public sealed class LetsSwipesPass : Component
{
    /// <summary>A finger that wants the thing itself rests on it for a moment, or sets out slowly.</summary>
    const float Longest = 0.07f;

    /// <summary>A slow computer hears of a finger only now and then: its first step counts as quick.</summary>
    static float Hurry => Math.Max(Longest, 2 * World.Current.Input.LookInterval);

    /// <summary>Too early to say whose drag this is.</summary>
    internal static bool IsUndecided(in Gesture gesture) => !gesture.HasLeft && gesture.Duration <= Hurry;

    internal static bool IsSwipe(in Gesture gesture) =>
        gesture.HasLeft && gesture.Duration <= Hurry && Math.Abs(gesture.Swipe.X) > 2 * Math.Abs(gesture.Swipe.Y);
}
