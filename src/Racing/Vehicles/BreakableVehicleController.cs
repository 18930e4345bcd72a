namespace Pao.Racing;

/// <summary>
/// Sits on a vehicle's body: what breaks off it goes its own way, until <see cref="RepairVehicle"/> puts the wheels back.
/// </summary>
[Requires(typeof(AudioSource))]
public sealed class BreakableVehicleController : Component
{
    const float PassengerPause = 0.1f;

    public VehicleRepairBehaviour myRepairUnit = null!;
    public Clip? tireBreakSound;
    public bool isVehicleBroken;

    /// <summary>A repair also puts back the chicks that fell out.</summary>
    public bool repairPassengers = true;

    public GameObject? passengerRepairEffect;

    readonly List<VehicleTire> wheels = [];
    readonly List<DroppablePassengerBehaviour> passengers = [];

    public void AddBreakableTire(VehicleTire tire) => wheels.Add(tire);

    public void AddDroppablePassenger(DroppablePassengerBehaviour passenger) => passengers.Add(passenger);

    public void RepairVehicle()
    {
        Log.Info("REPAIR: Start!");
        // One that was lost on an earlier road is gone for ever.
        wheels.RemoveAll(wheel => wheel == null);
        foreach (VehicleTire wheel in wheels) wheel.RepairWheel();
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
        wheel.SetParent(World.Scenes.Find<SceneBehaviour>()?.GameObject);
        wheel.Need<VehicleTire>().myWheelJoint = null;
        Need<VehicleAirController>().UpdateTires();
        isVehicleBroken = true;
        myRepairUnit.StartRepairCounter();
    }

    IEnumerator<Wait> PutPassengersBack()
    {
        foreach (DroppablePassengerBehaviour passenger in passengers.ToArray())
        {
            if (passenger != null) passenger.RepairPassenger();
            yield return Wait.Seconds(PassengerPause);
        }
    }
}
