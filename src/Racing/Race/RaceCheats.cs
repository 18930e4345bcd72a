using Mox.Kaprio.Cheats;

namespace Pao.Racing;

/// <summary>For developers: breaks vehicles, makes them mighty, and wakes all beetles.</summary>
[Requires(typeof(FPSDisplay)), Requires(typeof(BreakVehicleButtonBehaviour)), Requires(typeof(UnlockAllButtonBehaviour))]
public sealed class RaceCheats : CheatsWindow
{
    public required BoostVehicleButtonBehaviour boost;

    /// <summary>The template of the garage.</summary>
    public required VehiclesController garage;

    /// <summary>In the template of the finish.</summary>
    public required FinishCandyController finish;

    protected override string Status => Need<FPSDisplay>().Text;

    protected override void ListCheats(List<Cheat> cheats)
    {
        cheats.Add("Open all that is on this screen", Need<UnlockAllButtonBehaviour>().PressButton);
        cheats.Add("Make the vehicle mighty", boost.PressButton);
        cheats.Add("Let it fall apart at the next bump", Need<BreakVehicleButtonBehaviour>().PressButton);
        cheats.Add("Help vehicles only when the child asks", HelpOnDemand);
        cheats.Add("Let the camera follow softly, or not", () => World.Scenes.Find<CameraController>()?.smoothFollow ^= true);
        cheats.Add(garage.usePersistentVehicleDamage ? "Mend vehicles after a race" : "Keep vehicles as they come back from a race",
            () => garage.usePersistentVehicleDamage ^= true);
        cheats.Add(finish.overrideCandyAmount ? "Count what a race gave" : "Count some of everything at the finish",
            () => finish.overrideCandyAmount ^= true);
        cheats.Add(GeneralSettings.disableExtras ? "Play the whole game" : "Play the reduced build",
            () => GeneralSettings.disableExtras ^= true);
    }

    static void HelpOnDemand()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        vehicle.GetInChildren<VehicleFlipperBehaviour>()?.useAutoFlip = false;
        vehicle.GetInChildren<VehicleRepairBehaviour>()?.useAutoRepair = false;
    }
}
