using System.Diagnostics.CodeAnalysis;

namespace Pao.Racing;

/// <summary>All commands of the child go through here. It refuses them while the race says so.</summary>
public sealed class PlayerInputController : Component, IHearsTouches
{
    const float Far = 100;

    /// <summary>A template of what answers a finger wherever it touches the picture.</summary>
    public required GameObject touchEffect;

    VehicleEngine playerEngine = null!;
    VehicleAirController playerAirControls = null!;
    GameController? myController;

    internal VehicleBrakes playerBrakes { get; private set; } = null!;

    internal VehicleFlipperBehaviour playerFlipper { get; private set; } = null!;

    internal VehicleRepairBehaviour playerRepair { get; private set; } = null!;

    internal VehicleJumperBehaviour playerJumper { get; private set; } = null!;

    [MemberNotNullWhen(false, nameof(myController))]
    public bool IsControlsDisabled() => myController == null || myController.isControlsDisabled;

    internal bool IsGiven(bool isBrake) => isBrake ? playerBrakes.isDecelerating : playerEngine.isAccelerating;

    public void EnableGas()
    {
        if (IsControlsDisabled()) return;
        TriggerControls();
        playerEngine.EnableGas();
    }

    public void EnableGas(float percent)
    {
        if (!IsControlsDisabled()) playerEngine.EnableGas(percent);
    }

    /// <summary>Letting go always counts: a repair may have begun under the finger.</summary>
    public void DisableGas() => playerEngine.DisableGas();

    public void EnableBrakes()
    {
        if (IsControlsDisabled()) return;
        TriggerControls();
        playerBrakes.EnableBrakes();
    }

    public void EnableBrakes(float percent)
    {
        if (!IsControlsDisabled()) playerBrakes.EnableBrakes(percent);
    }

    public void DisableBrakes() => playerBrakes.DisableBrakes();

    public void Jump()
    {
        if (!IsControlsDisabled()) playerJumper.Jump();
    }

    public void RepairFlip()
    {
        if (IsControlsDisabled()) return;
        playerRepair.RepairPlayerVehicle();
        playerFlipper.DisablePlayerFlip();
    }

    /// <summary>A pedal pressed in the air tilts the vehicle.</summary>
    public void TriggerControls() => playerAirControls.TriggerControls();

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        Camera view = Camera.Main!;
        if (gesture.Picked is { } picked)
        {
            // Buttons lie before a camera of their own, far away from the road.
            if (Vector3.Distance(picked.Position, view.Position) > Far) return;
            Log.Info("TOUCH: " + picked.Name);
        }
        touchEffect.ShowEffect(gesture.WorldPoint(-view.Position.Z), view.GameObject, myController?.Atmosphere);
    }

    protected override void Start()
    {
        myController = Get<GameController>();
        GameObject vehicle = myController!.currentPlayerVehicle;
        playerEngine = vehicle.Need<VehicleEngine>();
        playerBrakes = vehicle.Need<VehicleBrakes>();
        playerAirControls = vehicle.Need<VehicleAirController>();
        playerFlipper = vehicle.GetInChildren<VehicleFlipperBehaviour>()!;
        playerRepair = vehicle.GetInChildren<VehicleRepairBehaviour>()!;
        playerJumper = vehicle.GetInChildren<VehicleJumperBehaviour>()!;
    }
}
