namespace Pao.Racing;

/// <summary>Knows which wheels stand on the ground, and tilts a flying vehicle for whoever presses a pedal in the air.</summary>
public sealed class VehicleAirController : Component
{
    /// <summary>The torque of one wheel's call in one physics step.</summary>
    public float airTiltSpeed;

    public List<Rigidbody2D> myTrailers = [];
    public int amountGroundedWheels;

    List<VehicleTire> vehicleTires = [];
    bool allowAirControl;

    Rigidbody2D Body => field ??= Need<Rigidbody2D>();

    public bool IsVehicleOnGround() => amountGroundedWheels > 0;

    /// <summary>A pedal was pressed: it tilts until the vehicle lands.</summary>
    public void TriggerControls() => allowAirControl = !IsVehicleOnGround();

    public void TiltForward() => Tilt(-airTiltSpeed);

    public void TiltBackward() => Tilt(airTiltSpeed);

    /// <summary>A wheel has gone or come back.</summary>
    public void UpdateTires() => vehicleTires = GameObject.GetAllInChildren<VehicleTire>();

    protected override void Start() => UpdateTires();

    protected override void FixedUpdate()
    {
        amountGroundedWheels = 0;
        foreach (VehicleTire tire in vehicleTires)
            if (tire.isTouchingGround && !tire.IsWheelBroken())
                amountGroundedWheels++;
    }

    void Tilt(float torque)
    {
        allowAirControl &= !IsVehicleOnGround();
        if (!allowAirControl) return;
        Body.AddTorque(torque);
        foreach (Rigidbody2D trailer in myTrailers)
        {
            Vector3 up = Vector3.Transform(Vector3.UnitY, trailer.GameObject.Rotation);
            trailer.AddForce(new Vector2(up.X, up.Y) * (-torque / 1.5f));
        }
    }
}
