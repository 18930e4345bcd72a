namespace Mox.Kaprio.TweenIT;

/// <summary>Shakes, less and less.</summary>
public sealed class ShakeTween : TweenerBase
{
    /// <summary>How far to each side, in the parent's units.</summary>
    public Vector3 _shakeAmplitude;

    public Vector3 ShakeAmplitude => _shakeAmplitude;

    protected override void UpdateTween(double progress, double easedProgress)
    {
        var any = new VaryingFloat(0, 2);
        LocalPosition = OriginalLocalPosition + new Vector3(any, any, any) * _shakeAmplitude * (1 - (float)easedProgress);
    }
}
