namespace Pao.Racing;

/// <summary>
/// Sits on a vehicle's body: what breaks off it goes its own way, until <see cref="RepairVehicle"/> puts the wheels back.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class BreakableVehicleController : ScreenPart
{
    const float PassengerPause = 0.1f;

    public VehicleRepairBehaviour myRepairUnit = null!;
    public Clip? tireBreakSound;
    public bool isVehicleBroken;

    /// <summary>A repair also puts back the chicks that fell out.</summary>
    public bool repairPassengers = true;

    public GameObject? passengerRepairEffect;

    readonly List<VehicleTire> myWheels = [];
    readonly List<DroppablePassengerBehaviour> myPassengers = [];

    public void AddBreakableTire(VehicleTire tire) => myWheels.Add(tire);

    public void AddDroppablePassenger(DroppablePassengerBehaviour passenger) => myPassengers.Add(passenger);

    public void RepairVehicle()
    {
        Log.Info("REPAIR: Start!");
        // One that was lost on an earlier road is gone for ever.
        myWheels.RemoveAll(wheel => wheel == null);
        foreach (VehicleTire wheel in myWheels) wheel.RepairWheel();
        Need<VehicleAirController>().UpdateTires();
        if (repairPassengers) StartRoutine(PutPassengersBack());
        isVehicleBroken = myRepairUnit.isRepairEnabled = false;
    }

    /// <summary>Only the joints of wheels sit on the body itself.</summary>
    protected override void OnJointBreak2D(Joint2D joint)
    {
        if (joint is not WheelJoint2D) return;
        GameObject wheel = joint.ConnectedBody!.GameObject;
        Log.Info("Wheel broken: " + wheel.Name);
        Need<AudioSource>().PlayOneShot(tireBreakSound);
        wheel.SetParent(screen?.GameObject);
        wheel.Need<VehicleTire>().myWheelJoint = null;
        Need<VehicleAirController>().UpdateTires();
        isVehicleBroken = true;
        myRepairUnit.StartRepairCounter();
    }

    IEnumerator<Wait> PutPassengersBack()
    {
        foreach (DroppablePassengerBehaviour passenger in myPassengers.ToArray())
        {
            if (passenger != null) passenger.RepairPassenger();
            yield return Wait.Seconds(PassengerPause);
        }
    }
}
