/*
 * Turns an object by an eased share of an angle about an axis, both settled at reset and kept
 * until the next one.
 */
namespace Mox.Kaprio.TweenIT;

/// <summary>Turns about an axis of its own.</summary>
public sealed class RotateTween : TweenerBase
{
    public Vector3 _rotationAxisNormal = Vector3.UnitZ;
    public bool _randomRotationAxis;

    /// <summary>In degrees.</summary>
    public float _rotationStep;

    /// <summary>Takes the step from here instead, another one at each reset.</summary>
    public bool _randomRotationStep;

    public VaryingFloat _varyingRandomStep;

    Vector3 _usedRotationAxis;
    float _usedRotationStep;

    protected override void OnResetTween(float toProgress)
    {
        var any = new VaryingFloat(0, 2);
        // Each conversion of any draws a new number, so the three parts differ. The axis must have
        // length 1 for CreateFromAxisAngle.
        _usedRotationAxis = Vector3.Normalize(_randomRotationAxis ? new Vector3(any, any, any) : _rotationAxisNormal);
        _usedRotationStep = _randomRotationStep ? _varyingRandomStep : _rotationStep;
    }

    protected override void UpdateTween(double progress, double easedProgress)
    {
        float angle = MathHelper.ToRadians(_usedRotationStep * (float)easedProgress);
        // Built from the original rotation each time, so frames don't add up errors.
        GameObject.LocalRotation = Quaternion.Concatenate(Quaternion.CreateFromAxisAngle(_usedRotationAxis, angle), OriginalLocalRotation);
    }
}
