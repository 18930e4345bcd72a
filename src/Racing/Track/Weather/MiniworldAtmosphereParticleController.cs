namespace Pao.Racing;

/// <summary>What floats in the air changes along the road: each kind ends at its place, and the next begins.</summary>
public sealed class MiniworldAtmosphereParticleController : Component
{
    const float Pause = 2;

    public ParticleSystem[] stages = [];

    /// <summary>For each, where the vehicle leaves it.</summary>
    public float[] triggerDistances = [];

    protected override void Start() => StartRoutine(Follow());

    IEnumerator<Wait> Follow()
    {
        for (int stage = 0; stage < stages.Length;)
        {
            yield return Wait.Seconds(Pause);
            if (World.Scenes.FindTagged("Player") is not { } vehicle || vehicle.Position.X <= triggerDistances[stage]) continue;
            stages[stage++].Stop();
            if (stage < stages.Length) stages[stage].Play();
        }
    }
}
