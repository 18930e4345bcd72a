namespace Pao.Racing;

static class PlayerCollider
{
    /// <summary>Whether it belongs to the vehicle of the child, wheels and all.</summary>
    public static bool IsPlayer(this Collider2D collider) =>
        collider.GameObject.GetInParents<VehicleForceCameraFollow>() is { } vehicle && vehicle.GameObject.Tag == "Player";
}
