namespace Pao.Racing;

/// <summary>Brings the camera to the vehicle that it sits on.</summary>
public sealed class VehicleForceCameraFollow : ScreenPart
{
    public void StartFollow()
    {
        if (GameObject.GetInChildren<CameraFollowTarget>() is { } target) screen?.mainCamera.SetFollowTarget(target.GameObject);
    }

    protected override void Start() => StartFollow();
}
