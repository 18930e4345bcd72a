namespace Mox.Kaprio.Easings;

/// <summary>An easing that tweens share, perhaps with a tremble on the way.</summary>
public sealed class EasingDefinition(EEasingType easingType = EEasingType.None) : IdentifiableAsseto
{
    public EasingCurve _curve = new(easingType);

    /// <summary>How wide it trembles at each moment.</summary>
    public EasingCurve _noiseAmplitudeCurve = new();

    public EEasingType EasingType => _curve.EasingType;
    public EEasingType NoiseType => _noiseAmplitudeCurve.EasingType;
    public bool NoiseEnabled => NoiseType != EEasingType.None;

    public double Evaluate(double progress)
    {
        double eased = _curve.Evaluate(progress);
        if (progress is <= 0 or >= 1 || !NoiseEnabled) return eased;
        return eased + (float)_noiseAmplitudeCurve.Evaluate(progress) * (Chance.Float() - 0.5f);
    }
}
