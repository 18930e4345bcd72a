using Mox.Kaprio.Cheats;

namespace Pao.Racing;

/// <summary>For developers: breaks vehicles, makes them mighty, and wakes all beetles.</summary>
public sealed class RaceCheats : CheatsWindow
{
    /// <summary>With more, vehicles turn over at once.</summary>
    const float MorePower = 1.5f;

    protected override void ListCheats(List<Cheat> cheats)
    {
        cheats.Add("Open all that is on this screen", OpenAll);
        cheats.Add("Make the vehicle mighty", BoostVehicle);
        cheats.Add("Let it fall apart at the next bump", BreakVehicle);
    }

    static void OpenAll()
    {
        foreach (SelectButtonBehaviour button in World.Scenes.FindAll<SelectButtonBehaviour>()) button.OpenForFree();
    }

    static void BoostVehicle()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        VehicleEngine engine = vehicle.Need<VehicleEngine>();
        (engine.maxPower, engine.acceleration) = (engine.maxPower * MorePower, engine.acceleration * MorePower);
        vehicle.GetInChildren<VehicleJumperBehaviour>()!.jumpForce *= MorePower;
    }

    /// <summary>What can't break stays whole.</summary>
    static void BreakVehicle()
    {
        if (World.Scenes.FindTagged("Player") is not { } vehicle) return;
        foreach (Joint2D joint in vehicle.GetAllInChildren<Joint2D>())
            if (joint.Enabled && float.IsFinite(joint.BreakForce)) joint.BreakForce = joint.BreakTorque = 1;
    }
}
