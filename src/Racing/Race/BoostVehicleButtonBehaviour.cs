/*
 * Strengthens engine, brakes, jump and mass of the object tagged Player, and does nothing if there
 * is none. The amounts added pile up with each press: two presses give 10000 more maxPower, while
 * powerDecreaseRate stays at 75.
 */
namespace Pao.Racing;

/// <summary>For developers: makes the vehicle mighty.</summary>
public sealed class BoostVehicleButtonBehaviour : Component
{
    /// <summary>Its voice from then on.</summary>
    public required Clip boostedEngineIdle, boostedEngineAccelerate;

    public void PressButton()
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
        // A jumper must sit on the vehicle or its children, as a null here would throw.
        vehicle.GetInChildren<VehicleJumperBehaviour>()!.jumpForce += 1000;
        vehicle.Need<Rigidbody2D>().Mass += 50;
    }
}
