using System.Diagnostics.CodeAnalysis;

namespace Pao.Racing;

/// <summary>All commands of the child go through here. It refuses them while the race says so.</summary>
public sealed class PlayerInputController : Component, IHearsTouches
{
    const float Far = 100;

    /// <summary>A template of what answers a finger wherever it touches the picture.</summary>
    public GameObject? touchEffect;

    VehicleEngine engine = null!;
    VehicleAirController air = null!;
    GameController? race;

    internal VehicleBrakes Brakes { get; private set; } = null!;

    internal VehicleFlipperBehaviour Flipper { get; private set; } = null!;

    internal VehicleRepairBehaviour Repair { get; private set; } = null!;

    internal VehicleJumperBehaviour Jumper { get; private set; } = null!;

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
        Brakes.EnableBrakes();
    }

    public void EnableBrakes(float percent)
    {
        if (!IsControlsDisabled()) Brakes.EnableBrakes(percent);
    }

    public void DisableBrakes() => Brakes.DisableBrakes();

    public void Jump()
    {
        if (!IsControlsDisabled()) Jumper.Jump();
    }

    public void RepairFlip()
    {
        if (IsControlsDisabled()) return;
        Repair.RepairPlayerVehicle();
        Flipper.DisablePlayerFlip();
    }

    /// <summary>A pedal pressed in the air tilts the vehicle.</summary>
    public void TriggerControls() => air.TriggerControls();

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        Camera view = Camera.Main!;
        if (gesture.Picked is { } picked)
        {
            // Buttons lie before a camera of their own, far away from the road.
            if (Vector3.Distance(picked.Position, view.Position) > Far) return;
            Log.Info("TOUCH: " + picked.Name);
        }
        touchEffect.ShowEffect(gesture.WorldPoint(-view.Position.Z), view.GameObject);
    }

    protected override void Start()
    {
        race = Get<GameController>();
        GameObject vehicle = race!.currentPlayerVehicle;
        (engine, Brakes, air) = (vehicle.Need<VehicleEngine>(), vehicle.Need<VehicleBrakes>(), vehicle.Need<VehicleAirController>());
        Flipper = vehicle.GetInChildren<VehicleFlipperBehaviour>()!;
        Repair = vehicle.GetInChildren<VehicleRepairBehaviour>()!;
        Jumper = vehicle.GetInChildren<VehicleJumperBehaviour>()!;
    }
}
