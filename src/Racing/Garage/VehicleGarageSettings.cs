namespace Pao.Racing;

/// <summary>For vehicles that are only looked at: they stand still and whole, and keep quiet.</summary>
static class VehicleGarageSettings
{
    /// <summary>Before it wakes for the first time.</summary>
    public static void EnableGarageSettings(this GameObject vehicle)
    {
        vehicle.MakeIndestructible();
        vehicle.SwitchOff<AudioSource>();
        vehicle.SwitchOff<VehicleEngine>();
        vehicle.SwitchOff<VehicleBrakes>();
        vehicle.SwitchOff<VehicleDragMovementBehaviour>();
        vehicle.SwitchOff<VehicleForceCameraFollow>();
        foreach (DroppablePassengerBehaviour chick in vehicle.GetAllInChildren<DroppablePassengerBehaviour>(includeInactive: true))
            chick.staysSeated = true;
    }

    /// <summary>It can drive, and lose nothing.</summary>
    public static void MakeIndestructible(this GameObject vehicle)
    {
        foreach (Joint2D joint in vehicle.GetAllInChildren<Joint2D>(includeInactive: true))
            joint.BreakForce = joint.BreakTorque = float.PositiveInfinity;
        vehicle.Need<Rigidbody2D>().Freeze = Freeze2D.X;
    }

    static void SwitchOff<T>(this GameObject vehicle) where T : Component
    {
        foreach (T part in vehicle.GetAllInChildren<T>(includeInactive: true)) part.Enabled = false;
    }
}
