namespace Pao.Tools;

/// <summary>Turns the object so that the main camera always sees its front: a flat tree in a world with depth.</summary>
public sealed class FacesCamera : Component
{
    /// <summary>Cameras move first.</summary>
    public FacesCamera() => Order = 1000;

    /// <summary>Turns only around the vertical, so that it stands on the ground.</summary>
    public bool StaysUpright { get; set; } = true;

    protected override void LateUpdate()
    {
        if (Camera.Main is not { } camera) return;
        Vector3 ahead = Vector3.Transform(Vector3.UnitZ, camera.GameObject.Rotation);
        GameObject.Rotation = StaysUpright
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(ahead.X, ahead.Z))
            : camera.GameObject.Rotation;
    }
}
