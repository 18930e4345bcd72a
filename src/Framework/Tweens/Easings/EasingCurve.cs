using static Mox.Kaprio.Easings.Easings;

namespace Mox.Kaprio.Easings;

/// <summary>An easing by its kind, or one drawn by keys.</summary>
public sealed class EasingCurve(EEasingType easingType = EEasingType.None)
{
    public EEasingType _easingType = easingType;

    /// <summary>For <see cref="EEasingType.CustomDefinition"/>.</summary>
    public Curve _customCurve = StraightLine;

    /// <summary>Runs from the end to the start.</summary>
    public bool _reverse;

    /// <summary>A new curve from 0 at 0 to 1 at 1.</summary>
    public static Curve StraightLine => Curve.Through((0, 0), (1, 1));

    public EEasingType EasingType => _easingType;

    public double Evaluate(double progress) => Evaluate(_easingType, _customCurve, progress, _reverse);

    public static double Evaluate(EEasingType easingType, Curve customCurve, double progress, bool reverse)
    {
        double x = reverse ? 1 - progress : progress;
        return easingType switch
        {
            EEasingType.None => 0,
            EEasingType.Linear => x,
            EEasingType.SineIn => SineIn(x),
            EEasingType.SineInOut => SineInOut(x),
            EEasingType.SineOut => SineOut(x),
            EEasingType.QuadIn => QuadIn(x),
            EEasingType.QuadInOut => QuadInOut(x),
            EEasingType.QuadOut => QuadOut(x),
            EEasingType.CubicIn => CubeIn(x),
            EEasingType.CubicInOut => CubeInOut(x),
            EEasingType.CubicOut => CubeOut(x),
            EEasingType.QuartIn => QuartIn(x),
            EEasingType.QuartInOut => QuartInOut(x),
            EEasingType.QuartOut => QuartOut(x),
            EEasingType.QuintIn => QuintIn(x),
            EEasingType.QuintInOut => QuintInOut(x),
            EEasingType.QuintOut => QuintOut(x),
            EEasingType.ExpoIn => ExpoIn(x),
            EEasingType.ExpoInOut => ExpoInOut(x),
            EEasingType.ExpoOut => ExpoOut(x),
            EEasingType.CircIn => CircIn(x),
            EEasingType.CircInOut => CircInOut(x),
            EEasingType.CircOut => CircOut(x),
            EEasingType.BackIn => BackIn(x),
            EEasingType.BackInOut => BackInOut(x),
            EEasingType.BackOut => BackOut(x),
            EEasingType.ElasticIn => ElasticIn(x),
            EEasingType.ElasticInOut => ElasticInOut(x),
            EEasingType.ElasticOut => ElasticOut(x),
            EEasingType.BounceIn => BounceIn(x),
            EEasingType.BounceInOut => BounceInOut(x),
            EEasingType.BounceOut => BounceOut(x),
            EEasingType.CustomDefinition => customCurve.Evaluate((float)x),
            _ => throw new NotImplementedException("Evaluate is not implemented for easing type: " + easingType),
        };
    }
}
