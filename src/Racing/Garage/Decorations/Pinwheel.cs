namespace Pao.Racing;

/// <summary>Turns with the engine.</summary>
public sealed class Pinwheel : Component
{
    const float Breeze = 40;

    public required GameObject vanes;

    VehicleEngine? engine;

    protected override void Start() => engine = GameObject.GetInParents<VehicleEngine>();

    protected override void Update() => vanes.LocalAngle -= (Breeze + (engine == null ? 0 : engine.currentPower)) * Time.Delta;
}
