namespace Pao.Racing;

/// <summary>A drum or a pair of pedals that turns with the engine.</summary>
public sealed class WhirlsBehaviour : Component
{
    public required VehicleEngine myEngine;

    /// <summary>Of the engine's speed.</summary>
    public float share = 0.5f;

    protected override void Update() => GameObject.LocalAngle -= myEngine.currentPower * share * Time.Delta;
}
