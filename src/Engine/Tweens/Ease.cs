/*
 * Maps a share of time to a share of change. Apart from Linear, each named ease comes from one
 * basic curve that ends at 1: In uses it as it is, Out turns it round, and InOut joins a
 * half-sized copy of each. At answers for both ends itself, so the curves get only times between
 * them.
 */
namespace Pao.Engine;

/// <summary>How a change spreads over its time. <c>In</c> begins gently, <c>Out</c> ends gently, <c>InOut</c> does both.</summary>
public sealed class Ease(Func<float, float> curve)
{
    public static readonly Ease
        Linear = new(t => t),
        InSine = In(Sine), OutSine = Out(Sine), InOutSine = InOut(Sine),
        InQuad = In(Quad), OutQuad = Out(Quad), InOutQuad = InOut(Quad),
        InCubic = In(Cubic), OutCubic = Out(Cubic), InOutCubic = InOut(Cubic),
        InQuart = In(Quart), OutQuart = Out(Quart), InOutQuart = InOut(Quart),
        InQuint = In(Quint), OutQuint = Out(Quint), InOutQuint = InOut(Quint),
        InExpo = In(Expo), OutExpo = Out(Expo), InOutExpo = InOut(Expo),
        InCirc = In(Circ), OutCirc = Out(Circ), InOutCirc = InOut(Circ),
        InBack = In(Back), OutBack = Out(Back), InOutBack = InOut(Back),
        InElastic = In(Elastic), OutElastic = Out(Elastic), InOutElastic = InOut(Elastic),
        InBounce = In(Bounce), OutBounce = Out(Bounce), InOutBounce = InOut(Bounce);

    /// <summary>How much of the change has happened after this share of the time. Exactly 0 and 1 at the ends.</summary>
    public float At(float time) => time <= 0 ? 0 : time >= 1 ? 1 : curve(time);

    static Ease In(Func<float, float> curve) => new(curve);

    static Ease Out(Func<float, float> curve) => new(t => 1 - curve(1 - t));

    /// <summary>
    /// Quad gives 0.5 * 0.5 / 2 = 0.125 at 0.25 and 0.875 at 0.75. The halves meet at 0.5 because
    /// each curve is 1 at 1.
    /// </summary>
    static Ease InOut(Func<float, float> curve) => new(t => t < 0.5f ? curve(t * 2) / 2 : 1 - curve(2 - t * 2) / 2);

    static float Sine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);
    static float Quad(float t) => t * t;
    static float Cubic(float t) => t * t * t;
    static float Quart(float t) => t * t * t * t;
    static float Quint(float t) => t * t * t * t * t;
    /// <summary>
    /// 1023 is 2^10 - 1, which makes this 0 at 0 and 1 at 1.
    /// </summary>
    static float Expo(float t) => (float.Exp2(10 * t) - 1) / 1023;
    static float Circ(float t) => 1 - MathF.Sqrt(1 - t * t);
    /// <summary>
    /// Negative until t is about 0.63, so it first draws back: about -0.088 at 0.5.
    /// </summary>
    static float Back(float t) => t * t * (2.70158f * t - 1.70158f);
    static float Elastic(float t) => float.Exp2(10 * t - 10) * MathF.Cos((1 - t) * MathF.Tau / 0.3f);

    static float Bounce(float t)
    {
        // Four hops that shrink towards the beginning.
        float fromEnd = 1 - t;
        // The middle of the hop, in units of 1 / 2.75. At t = 0.5 the hop is 1.5, the height 0.75
        // and the result about 0.234.
        float hop = fromEnd < 1 / 2.75f ? 0 : fromEnd < 2 / 2.75f ? 1.5f : fromEnd < 2.5f / 2.75f ? 2.25f : 2.625f;
        // Lifts each parabola so that it reaches 1 at its edges. 7.5625 is 2.75 squared, so half a
        // unit from the middle gives 0.25 + 0.75.
        float height = hop switch { 0 => 0, 1.5f => 0.75f, 2.25f => 0.9375f, _ => 0.984375f };
        float x = fromEnd - hop / 2.75f;
        return 1 - (7.5625f * x * x + height);
    }
}
