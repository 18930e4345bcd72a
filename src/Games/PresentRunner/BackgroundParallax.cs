namespace Pao.Games.PresentRunner;

/// <summary>Goes along with the camera for a part of its way, and so seems to lie far off.</summary>
public sealed class BackgroundParallax : Component
{
    /// <summary>The part: 0 stands still like the ground, 1 is as far as the sky.</summary>
    public float _parallaxSpeed;

    public required CameraMove _cameraMover;

    protected override void Update() => Position += new Vector3(_cameraMover.CameraXDeltaMovement * _parallaxSpeed, 0, 0);
}
