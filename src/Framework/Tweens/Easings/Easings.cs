/*
 * Computes easing curves that turn a share of time into a share of change. Each family writes out
 * one form, BounceOut for the bounces and the In form for the rest, and Out mirrors it from the
 * end. InOut plays a curve at double speed and half height, then mirrored; Back and Elastic hand
 * it a variant with constants of its own. The methods keep no state, so the order of calls doesn't
 * matter.
 */
using System.Numerics;

namespace Mox.Kaprio.Easings;

/// <summary>
/// How far a change has come after a share of its time, for float and double. Only elastic and bouncing ones stay at 0 and 1 beyond
/// the ends.
/// </summary>
public static class Easings
{
    /// <summary>How far the Back family swings out; further where it does so on both sides.</summary>
    const double c1 = 1.70158, c2 = c1 * 1.525;

    /// <summary>How fast the Elastic family swings.</summary>
    const double c4 = Math.Tau / 3, c5 = Math.Tau / 4.5;

    /// <summary>
    /// n1 is d1 squared, so n1 * x * x reaches 1 just at x = 1 / d1, where the first hop of
    /// BounceOut ends. Change them together.
    /// </summary>
    const double n1 = 7.5625, d1 = 2.75;

    public static T SineIn<T>(T x) where T : IFloatingPointIeee754<T> => T.One - T.Cos(x * T.Pi / N<T>(2));
    public static T SineOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(SineIn, x);
    public static T SineInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(SineIn, x);

    public static T QuadIn<T>(T x) where T : IFloatingPointIeee754<T> => x * x;
    public static T QuadOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(QuadIn, x);
    public static T QuadInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(QuadIn, x);

    public static T CubeIn<T>(T x) where T : IFloatingPointIeee754<T> => x * x * x;
    public static T CubeOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(CubeIn, x);
    public static T CubeInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(CubeIn, x);

    public static T QuartIn<T>(T x) where T : IFloatingPointIeee754<T> => x * x * x * x;
    public static T QuartOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(QuartIn, x);
    public static T QuartInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(QuartIn, x);

    public static T QuintIn<T>(T x) where T : IFloatingPointIeee754<T> => x * x * x * x * x;
    public static T QuintOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(QuintIn, x);
    public static T QuintInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(QuintIn, x);

    /// <summary>
    /// The power is still about 0.001 at x = 0, so 0 is handled apart to start exactly there.
    /// </summary>
    public static T ExpoIn<T>(T x) where T : IFloatingPointIeee754<T> => x == T.Zero ? x : T.Exp2(N<T>(10) * x - N<T>(10));
    public static T ExpoOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(ExpoIn, x);
    public static T ExpoInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(ExpoIn, x);

    /// <summary>
    /// Needs x from -1 to 1; further out the root of a negative number gives NaN.
    /// </summary>
    public static T CircIn<T>(T x) where T : IFloatingPointIeee754<T> => T.One - T.Sqrt(T.One - x * x);
    public static T CircOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(CircIn, x);
    public static T CircInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(CircIn, x);

    public static T BackIn<T>(T x) where T : IFloatingPointIeee754<T> => x * x * (N<T>(c1 + 1) * x - N<T>(c1));
    public static T BackOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(BackIn, x);
    /// <summary>
    /// InOut halves the curve, so c2 dips to about -0.2 to leave the same -0.1 that BackIn reaches.
    /// </summary>
    public static T BackInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(y => y * y * (N<T>(c2 + 1) * y - N<T>(c2)), x);

    public static T ElasticIn<T>(T x) where T : IFloatingPointIeee754<T> => Swing(x, 10.75, c4);
    public static T ElasticOut<T>(T x) where T : IFloatingPointIeee754<T> => Out(ElasticIn, x);
    public static T ElasticInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(y => Swing(y, 11.125, c5), x);

    public static T BounceIn<T>(T x) where T : IFloatingPointIeee754<T> => Out(BounceOut, x);
    public static T BounceInOut<T>(T x) where T : IFloatingPointIeee754<T> => InOut(BounceIn, x);

    /// <summary>Four hops, each lower than the one before.</summary>
    public static T BounceOut<T>(T x) where T : IFloatingPointIeee754<T>
    {
        // Beyond the ends the outer parabolas would rise again, past 1 at the far one.
        x = T.Clamp(x, T.Zero, T.One);
        (double middle, double height) = x < N<T>(1 / d1) ? (0, 0)
            : x < N<T>(2 / d1) ? (1.5, 0.75)
            : x < N<T>(2.5 / d1) ? (2.25, 0.9375)
            : (2.625, 0.984375);
        // The parabola is lowest at middle, where it gives height. For x = 0.5, x * d1 is 1.375,
        // so the second hop applies and the result is 7.5625 * (0.5 - 1.5 / 2.75)² + 0.75, about
        // 0.766.
        x -= N<T>(middle / d1);
        return N<T>(n1) * x * x + N<T>(height);
    }

    /// <summary>
    /// The phase is 10 plus a quarter of the period, 0.75 of 3 or 1.125 of 4.5, so that at x = 1
    /// the sine is -1 and the result 1. Another speed needs another phase.
    /// </summary>
    static T Swing<T>(T x, double phase, double speed) where T : IFloatingPointIeee754<T> =>
        x < T.Zero ? T.Zero
        : x > T.One ? T.One
        : -T.Exp2(N<T>(10) * x - N<T>(10)) * T.Sin((N<T>(10) * x - N<T>(phase)) * N<T>(speed));

    /// <summary>The same change from its end.</summary>
    static T Out<T>(Func<T, T> ease, T x) where T : IFloatingPointIeee754<T> => T.One - ease(T.One - x);

    /// <summary>Half of the change forwards, the other half from its end.</summary>
    static T InOut<T>(Func<T, T> ease, T x) where T : IFloatingPointIeee754<T>
    {
        // With QuadIn, 0.25 gives 0.5 * 0.5 / 2 = 0.125 and 0.75 gives 1 - 0.125 = 0.875. The
        // halves meet at 0.5 because ease(1) is 1.
        T two = N<T>(2);
        return x < N<T>(0.5) ? ease(x * two) / two : T.One - ease(two - x * two) / two;
    }

    static T N<T>(double number) where T : IFloatingPointIeee754<T> => T.CreateTruncating(number);
}
