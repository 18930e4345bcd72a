namespace Mox.Kaprio.TweenIT;

/// <summary>Moves along a line; with several it takes the next one each time around.</summary>
public sealed class MoveAlongSplineTween : TweenerBase
{
    public PathLine[] _along = [];

    /// <summary>Turns its z axis to a point that lies this share of the way ahead.</summary>
    public bool _alignToHeading;

    public float _headingEvaluationStep = 0.04f;

    /// <summary>Grows and shrinks with its z, from one scale at one depth to another at another.</summary>
    public bool _scaleWithDepth;

    public float _closeScaleReference, _closeGlobalScale, _distantScaleReference, _distantGlobalScale;

    int currentSplineIndex;

    public PathLine[] Along
    {
        get => _along;
        set
        {
            _along = value;
            currentSplineIndex = 0;
            Reset(0);
        }
    }

    public PathLine? CurrentSpline => _along.Length > 0 ? _along[currentSplineIndex] : null;

    protected override void StoreValues()
    {
        PlaceAt(0);
        base.StoreValues();
    }

    protected override void OnResetTween(float toProgress) => PlaceAt(toProgress);

    protected override void OnLoopEnd() => currentSplineIndex = _along.Length > 1 ? (currentSplineIndex + 1) % _along.Length : 0;

    protected override void UpdateTween(double progress, double easedProgress) => PlaceAt((float)easedProgress);

    void PlaceAt(float progress)
    {
        if (CurrentSpline is not { } line) return;
        Position = line.PositionAt(progress);
        float ahead = Math.Clamp(progress + (IsReversed ? -_headingEvaluationStep : _headingEvaluationStep), 0, 1);
        // At the very end it looks on as it came.
        if (_alignToHeading && ahead != Math.Clamp(progress, 0, 1)) GameObject.LookAt(line.PositionAt(ahead), line.UpAt(progress));
        if (_scaleWithDepth)
        {
            float depth = (Position.Z - _closeScaleReference) / (_distantScaleReference - _closeScaleReference);
            GameObject.SetGlobalScale(new Vector3(MathHelper.Lerp(_closeGlobalScale, _distantGlobalScale, Math.Clamp(depth, 0, 1))));
        }
    }
}
