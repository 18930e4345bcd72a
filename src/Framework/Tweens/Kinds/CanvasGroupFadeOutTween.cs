namespace Mox.Kaprio.TweenIT;

/// <summary>Lets all of a canvas group vanish.</summary>
[Requires(typeof(CanvasGroup))]
public sealed class CanvasGroupFadeOutTween : TweenerBase
{
    float? _originalAlpha;

    CanvasGroup Group => Need<CanvasGroup>();

    protected override void OnRunTween(bool reversed) => _originalAlpha = Group.Alpha;

    protected override void OnResetTween(float toProgress) => Group.Alpha = _originalAlpha ?? Group.Alpha;

    /// <summary>Takes a share of what is left each time, so it fades faster and faster.</summary>
    protected override void UpdateTween(double progress, double easedProgress) =>
        Group.Alpha *= 1 - (float)Math.Clamp(easedProgress, 0, 1);
}
