namespace Pao.Racing;

/// <summary>A drum or a pair of pedals that turns as fast as the engine.</summary>
public sealed class SpinsWithEngine : Component
{
    public VehicleEngine engine = null!;

    /// <summary>Of the engine's speed.</summary>
    public float share = 0.5f;

    protected override void Update() => GameObject.LocalAngle -= engine.currentPower * share * Time.Delta;
}
