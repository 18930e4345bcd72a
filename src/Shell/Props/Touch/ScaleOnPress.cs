namespace Pao.Shell;

/// <summary>Shrinks under a finger: <c>piece.ShrinkOnPress()</c></summary>
public sealed class ScaleOnPress : Component
{
    /// <summary>What remains of its size.</summary>
    public float scaleToPercentage = 0.9f;

    /// <summary>Seconds that each way takes, and seconds before it begins.</summary>
    public float duration = 0.3f, delay;

    Vector3 _origScale, _downScale;

    public void TouchDown() => ScaleTo(_downScale);

    public void TouchUp() => ScaleTo(_origScale);

    /// <summary>Only once: what is switched off in the middle of a press must not take its pressed size for its own.</summary>
    protected override void Awake()
    {
        _origScale = LocalScale;
        _downScale = _origScale * scaleToPercentage;
    }

    void ScaleTo(Vector3 scale) => this.ScaleTo(scale, duration, Ease.OutQuint).Delay(delay);
}
