using Mox.Kaprio.Cheats;

namespace Pao.Racing;

/// <summary>For developers: breaks vehicles, makes them mighty, and wakes all beetles.</summary>
[Requires(typeof(FPSDisplay))]
public sealed class RaceCheats : CheatsWindow
{
    /// <summary>The mighty one's voice.</summary>
    public required Clip boostedEngineIdle, boostedEngineAccelerate;

    /// <summary>The template of the garage.</summary>
    public required VehiclesController garage;

    /// <summary>In the template of the finish.</summary>
    public required FinishCandyController finish;

    protected override string Status => Need<FPSDisplay>().Text;

    protected override void ListCheats(List<Cheat> cheats)
    {
        cheats.Add("Open all that is on this screen", OpenAll);
        cheats.Add("Make the vehicle mighty", BoostVehicle);
        cheats.Add("Let it fall apart at the next bump", BreakVehicle);
        cheats.Add("Help vehicles only when the child asks", HelpOnDemand);
        cheats.Add("Let the camera follow softly, or not", () => World.Scenes.Find<CameraController>()?.smoothFollow ^= true);
        cheats.Add(garage.usePersistentVehicleDamage ? "Mend vehicles after a race" : "Keep vehicles as they come back from a race",
            () => garage.usePersistentVehicleDamage ^= true);
        cheats.Add(finish.overrideCandyAmount ? "Count what a race gave" : "Count some of everything at the finish",
            () => finish.overrideCandyAmount ^= true);
        cheats.Add(GeneralSettings.disableExtras ? "Play the whole game" : "Play the reduced build",
            () => GeneralSettings.disableExtras ^= true);
    }

    static void OpenAll()
    {
        foreach (SelectButtonBehaviour button in World.Scenes.FindAll<SelectButtonBehaviour>()) button.OpenForFree();
    }

    void BoostVehicle()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        VehicleEngine engine = vehicle.Need<VehicleEngine>();
        engine.acceleration += 50;
        engine.maxPower += 5000;
        engine.powerDecreaseRate = 75;
        vehicle.Need<VehicleEngineAudioController>().Boost(boostedEngineIdle, boostedEngineAccelerate);
        VehicleBrakes brakes = vehicle.Need<VehicleBrakes>();
        brakes.deceleration += 500;
        brakes.reverseAcceleration += 100;
        brakes.maxReverseTorq += 1000;
        vehicle.GetInChildren<VehicleJumperBehaviour>()!.jumpForce += 1000;
        vehicle.Need<Rigidbody2D>().Mass += 50;
    }

    static void HelpOnDemand()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        vehicle.GetInChildren<VehicleFlipperBehaviour>()?.useAutoFlip = false;
        vehicle.GetInChildren<VehicleRepairBehaviour>()?.useAutoRepair = false;
    }

    /// <summary>What can't break stays whole.</summary>
    static void BreakVehicle()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        foreach (Joint2D joint in vehicle.GetAllInChildren<Joint2D>())
            if (joint.Enabled && float.IsFinite(joint.BreakForce)) joint.BreakForce = joint.BreakTorque = 1;
    }
}
