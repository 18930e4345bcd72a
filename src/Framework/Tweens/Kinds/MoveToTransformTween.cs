namespace Mox.Kaprio.TweenIT;

/// <summary>Moves to where another object stands when it sets out.</summary>
public sealed class MoveToTransformTween : TweenerBase
{
    public required GameObject _to;

    Vector3 _worldSpaceMoveVector;

    protected override void OnRunTween(bool reversed) => _worldSpaceMoveVector = _to.Position - Position;

    protected override void UpdateTween(double progress, double easedProgress) =>
        Position = OriginalWorldPosition + _worldSpaceMoveVector * (float)easedProgress;
}
