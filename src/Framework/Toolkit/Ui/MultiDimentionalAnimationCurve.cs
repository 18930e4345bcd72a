using Mox.Kaprio.Easings;

namespace Mox.Kaprio;

/// <summary>A curve that swings along a direction in space, around its start value.</summary>
public sealed class MultiDimentionalAnimationCurve
{
    public Curve AnimationCurve = EasingCurve.StraightLine;
    public Vector3 AnimationMagnitude, AnimationMagnitudeVariation, StartValue;

    /// <summary>The magnitude with the variation that was drawn last.</summary>
    public Vector3 runtimeMagnitude;

    public MultiDimentionalAnimationCurve(Vector3 magnitude = default, Vector3 variation = default)
    {
        (AnimationMagnitude, AnimationMagnitudeVariation) = (magnitude, variation);
        Variate();
    }

    public void Variate() => runtimeMagnitude = AnimationMagnitude + AnimationMagnitudeVariation * new VaryingFloat(0, 1);

    public Vector3 ValueAt(float progress) => StartValue + runtimeMagnitude * (AnimationCurve.Evaluate(progress) - 0.5f);
}
