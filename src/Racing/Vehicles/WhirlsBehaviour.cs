namespace Pao.Racing;

/// <summary>A drum or a pair of pedals that turns with the engine, half as fast.</summary>
public sealed class WhirlsBehaviour : Component
{
    public VehicleEngine myEngine = null!;

    protected override void Update() => GameObject.LocalAngle -= myEngine.currentPower / 2 * Time.Delta;
}
