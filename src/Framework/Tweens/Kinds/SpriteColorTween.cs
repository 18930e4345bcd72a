/*
 * Blends a sprite from the colour it had on waking to a random target, which a reset draws before
 * it shows its progress, so a reset to 0 brings the first colour back.
 */
using Mox.Kaprio;
using Mox.Kaprio.TweenIT;

namespace Mox.Kaprio;

/// <summary>Takes on one of several colours, another one after each reset.</summary>
[Requires(typeof(SpriteRenderer))]
public sealed class SpriteColorTween : TweenerBase
{
    public List<Color> _targetColors = [];

    Color _originalColor, _currentTargetColor;

    SpriteRenderer Sprite => Need<SpriteRenderer>();

    protected override void StoreValues()
    {
        base.StoreValues();
        _originalColor = Sprite.Color;
    }

    protected override void OnResetTween(float toProgress) => _currentTargetColor = _targetColors.GetRandomElement();

    /// <summary>
    /// The clamp keeps easings that overshoot from leaving the two colours.
    /// </summary>
    protected override void UpdateTween(double progress, double easedProgress) =>
        Sprite.Color = Color.Lerp(_originalColor, _currentTargetColor, (float)Math.Clamp(easedProgress, 0, 1));
}
