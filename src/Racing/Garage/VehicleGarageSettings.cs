namespace Pao.Racing;

/// <summary>Lets a vehicle only be looked at: it stands still and whole, keeps quiet, and nobody falls out.</summary>
public sealed class VehicleGarageSettings : Component
{
    /// <summary>From the moment it wakes.</summary>
    public bool useGarageSettings;

    /// <summary>What works again on the road.</summary>
    readonly List<Component> resting = [];

    public void EnableGarageSettings()
    {
        MakeIndestructible();
        Need<VehicleEngine>().isAccelerating = Need<VehicleBrakes>().isDecelerating = false;
        resting.AddRange(GameObject.GetAllInChildren<Component>(includeInactive: true).Where(part => part.Enabled && part is AudioSource
            or ParticleSystem or VehicleEngine or VehicleBrakes or VehicleDragMovementBehaviour or VehicleForceCameraFollow
            or VehicleTricksController));
        Rest(true);
    }

    /// <summary>It can drive again, and still loses nothing.</summary>
    public void DisableGarageSettings()
    {
        Rest(false);
        resting.Clear();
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

    void Rest(bool on)
    {
        Need<Rigidbody2D>().Freeze = on ? Freeze2D.X : Freeze2D.None;
        foreach (Component part in resting) part.Enabled = !on;
        foreach (EffectOnCollision effect in GameObject.GetAllInChildren<EffectOnCollision>(includeInactive: true))
            effect.disableEffects = on;
        foreach (DroppablePassengerBehaviour chick in GameObject.GetAllInChildren<DroppablePassengerBehaviour>(includeInactive: true))
            chick.staysSeated = on;
    }
}
