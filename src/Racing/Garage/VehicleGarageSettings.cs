namespace Pao.Racing;

/// <summary>Lets a vehicle only be looked at: it stands still and whole, keeps quiet, and nobody falls out.</summary>
public sealed class VehicleGarageSettings : Component
{
    /// <summary>From the moment it wakes.</summary>
    public bool useGarageSettings;

    public void EnableGarageSettings()
    {
        MakeIndestructible();
        Need<Rigidbody2D>().Freeze = Freeze2D.X;
        Drive(false);
    }

    /// <summary>It can drive again, and still loses nothing.</summary>
    public void DisableGarageSettings()
    {
        Need<Rigidbody2D>().Freeze = Freeze2D.None;
        Drive(true);
    }

    public void MakeIndestructible()
    {
        foreach (Joint2D joint in GameObject.GetAllInChildren<Joint2D>(includeInactive: true))
            joint.BreakForce = joint.BreakTorque = float.PositiveInfinity;
    }

    protected override void Awake()
    {
        if (useGarageSettings) EnableGarageSettings();
    }

    void Drive(bool on)
    {
        Need<VehicleEngine>().isAccelerating = Need<VehicleBrakes>().isDecelerating = false;
        Each<AudioSource>(source => source.Enabled = on);
        Each<VehicleEngine>(engine => engine.Enabled = on);
        Each<VehicleBrakes>(brakes => brakes.Enabled = on);
        Each<VehicleDragMovementBehaviour>(drag => drag.Enabled = on);
        Each<VehicleForceCameraFollow>(follow => follow.Enabled = on);
        Each<VehicleTricksController>(tricks => tricks.Enabled = on);
        Each<EffectOnCollision>(effect => effect.disableEffects = !on);
        Each<ParticleSystem>(particles => particles.IsEmitting = on);
        Each<DroppablePassengerBehaviour>(chick => chick.staysSeated = !on);
    }

    void Each<T>(Action<T> change) where T : Component => GameObject.GetAllInChildren<T>(includeInactive: true).ForEach(change);
}
