namespace Pao.Racing;

/// <summary>
/// Puts a vehicle together again: it is held, hammered at for some seconds, lifted, and set on its wheels. By itself when a wheel is gone,
/// or when the child asks for it.
/// </summary>
public sealed class VehicleRepairBehaviour : ScreenPart
{
    const float WorkTime = 4, SettleTime = 0.1f, StationarySpeed = 2;

    public GameObject? repairEffectPrefab, repairFinishedEffect;

    /// <summary>Lifts the vehicle, so that the wheels find room.</summary>
    public Vector3 repairPositionOffset = new(0, 1.5f, 0);

    /// <summary>Otherwise a button is offered after the delay.</summary>
    public bool useAutoRepair = true;

    public float repairDelaySeconds = 1;
    public bool isRepairEnabled;
    public required BreakableVehicleController myVehicleController;

    Routine? repairing;

    Rigidbody2D Body => myVehicleController.Need<Rigidbody2D>();

    public bool isVehicleStationary() => Body.Velocity.Length() < StationarySpeed;

    public void StartRepairCounter()
    {
        if (!IsCallPending(nameof(OfferRepair))) CallLater(nameof(OfferRepair), repairDelaySeconds);
    }

    public void RepairPlayerVehicle()
    {
        if (repairing is null or { IsDone: true }) repairing = StartRoutine(Repair());
    }

    /// <summary>Also when its screen closes in the middle of the work.</summary>
    protected override void OnDisable() => LetGo();

    void OfferRepair()
    {
        if (!myVehicleController.isVehicleBroken) return;
        if (useAutoRepair) RepairPlayerVehicle();
        else isRepairEnabled = true;
    }

    IEnumerator<Wait> Repair()
    {
        GameObject vehicle = myVehicleController.GameObject;
        ShowEffect(repairEffectPrefab, vehicle.Position, GameObject);
        GameController.Release(vehicle);
        vehicle.Need<VehicleEngine>().currentPower = 0;
        Body.Freeze = Freeze2D.X;
        SetControls(isDisabled: true);
        yield return Wait.Seconds(WorkTime);

        vehicle.SetUpright(repairPositionOffset);
        yield return Wait.Seconds(SettleTime);

        myVehicleController.RepairVehicle();
        LetGo();
        ShowEffect(repairFinishedEffect, vehicle.Position);
    }

    void LetGo()
    {
        if (repairing is null) return;
        repairing = null;
        Body.Freeze = Freeze2D.None;
        SetControls(isDisabled: false);
    }

    void SetControls(bool isDisabled)
    {
        if (Race is { } race) race.isControlsDisabled = isDisabled || race.IsOver;
    }
}
