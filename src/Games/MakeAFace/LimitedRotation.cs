namespace Pao.Games.MakeAFace;

/// <summary>An arm that swings out with one tap and back with the next.</summary>
public sealed class LimitedRotation : Component
{
    public float _rotateBy = 35;
    public bool inverseRotation;

    float _rotation;
    bool _increase = true, _isRotating;

    public void OnTap()
    {
        if (_isRotating) return;
        _isRotating = true;
        _increase = !_increase;
        EventManager.PlayAudio("Rotate");
        GameObject.RotateBy(_rotation, 0.3f, Ease.InOutSine).Then(this, nameof(UpdateRotationIndex));
    }

    public void UpdateRotationIndex()
    {
        _isRotating = false;
        _rotation = _increase != inverseRotation ? _rotateBy : -_rotateBy;
    }

    protected override void Awake() => _rotation = inverseRotation ? -_rotateBy : _rotateBy;
}
