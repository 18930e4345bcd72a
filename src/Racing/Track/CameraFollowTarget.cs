namespace Pao.Racing;

/// <summary>Marks the point of a vehicle that the camera keeps in view.</summary>
public sealed class CameraFollowTarget : Component
{
    /// <summary>Moves the vehicle on the stands of the garage and of the choice of tracks.</summary>
    public Vector2 garagePlacementOffset;
}
