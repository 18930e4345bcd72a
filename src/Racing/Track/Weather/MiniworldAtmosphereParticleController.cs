namespace Pao.Racing;

/// <summary>What floats in the air changes along the road: each kind ends at its place, and the next begins.</summary>
public sealed class MiniworldAtmosphereParticleController : ScreenPart
{
    const float Pause = 2;

    public required ParticleSystem[] atmosphereParticleContainers;

    /// <summary>For each, where the vehicle leaves it.</summary>
    public required float[] atmospehereParticleTriggerDistance;

    protected override void Start() => StartRoutine(Follow());

    IEnumerator<Wait> Follow()
    {
        for (int stage = 0; stage < atmosphereParticleContainers.Length;)
        {
            yield return Wait.Seconds(Pause);
            if (Race?.currentPlayerVehicle is not { } vehicle) continue;
            if (vehicle.Position.X <= atmospehereParticleTriggerDistance[stage]) continue;
            atmosphereParticleContainers[stage++].Stop();
            if (stage < atmosphereParticleContainers.Length) atmosphereParticleContainers[stage].Play();
        }
    }
}
