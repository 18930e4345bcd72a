using System.Diagnostics.CodeAnalysis;

namespace Pao.Racing;

/// <summary>All commands of the child go through here. It refuses them while the race says so.</summary>
public sealed class PlayerInputController : Component, IHearsTouches
{
    /// <summary>A template of what answers a finger that touches nothing.</summary>
    public GameObject? touchEffect;

    VehicleEngine engine = null!;
    VehicleBrakes brakes = null!;
    VehicleFlipperBehaviour flipper = null!;
    VehicleRepairBehaviour repair = null!;
    VehicleJumperBehaviour jumper = null!;
    VehicleAirController air = null!;
    GameController? race;

    [MemberNotNullWhen(false, nameof(race))]
    public bool IsControlsDisabled() => race == null || race.isControlsDisabled;

    public void EnableGas()
    {
        if (IsControlsDisabled()) return;
        TriggerControls();
        engine.EnableGas();
    }

    public void EnableGas(float percent)
    {
        if (!IsControlsDisabled()) engine.EnableGas(percent);
    }

    /// <summary>Letting go always counts: a repair may have begun under the finger.</summary>
    public void DisableGas() => engine.DisableGas();

    public void EnableBrakes()
    {
        if (IsControlsDisabled()) return;
        TriggerControls();
        brakes.EnableBrakes();
    }

    public void EnableBrakes(float percent)
    {
        if (!IsControlsDisabled()) brakes.EnableBrakes(percent);
    }

    public void DisableBrakes() => brakes.DisableBrakes();

    public void Jump()
    {
        if (!IsControlsDisabled()) jumper.Jump();
    }

    public void RepairFlip()
    {
        if (IsControlsDisabled()) return;
        repair.RepairPlayerVehicle();
        flipper.DisablePlayerFlip();
    }

    /// <summary>A pedal pressed in the air tilts the vehicle.</summary>
    public void TriggerControls() => air.TriggerControls();

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked == null) touchEffect.ShowEffect(gesture.WorldPoint(-Camera.Main!.Position.Z), Camera.Main.GameObject);
    }

    protected override void Start()
    {
        race = Get<GameController>();
        GameObject vehicle = race!.currentPlayerVehicle;
        (engine, brakes, air) = (vehicle.Need<VehicleEngine>(), vehicle.Need<VehicleBrakes>(), vehicle.Need<VehicleAirController>());
        flipper = vehicle.GetInChildren<VehicleFlipperBehaviour>()!;
        repair = vehicle.GetInChildren<VehicleRepairBehaviour>()!;
        jumper = vehicle.GetInChildren<VehicleJumperBehaviour>()!;
    }
}
