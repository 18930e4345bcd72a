namespace Pao.Racing;

/// <summary>Brings the camera to the vehicle that it sits on.</summary>
public sealed class VehicleForceCameraFollow : Component
{
    public void StartFollow()
    {
        if (GameObject.GetInChildren<CameraFollowTarget>() is { } target)
            World.Scenes.Find<CameraController>()?.SetFollowTarget(target.GameObject);
    }

    protected override void Start() => StartFollow();
}
