namespace Mox.Kaprio.TweenIT;

/// <summary>Grows or shrinks.</summary>
public sealed class ScalerTween : TweenerBase
{
    /// <summary>Starts from a scale of its own instead of the object's.</summary>
    public bool _overrideStartScale;

    public Vector3 _startScale, _endScale;

    public Vector3 StartScale => _overrideStartScale ? _startScale : OriginalLocalScale;

    public Vector3 EndScale => _endScale;

    protected override void OnTweenAwake() => LocalScale = StartScale;

    protected override void OnResetTween(float toProgress) => LocalScale = StartScale;

    protected override void UpdateTween(double progress, double easedProgress) =>
        LocalScale = StartScale + (EndScale - StartScale) * (float)easedProgress;
}
