namespace Pao.Rooms.Sandbox;

/// <summary>A turn of it, and all the mud is washed away.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class WaterHandle : Component
{
    public required ParticleDecalPool decalPool;
    public required ParticleSystem waterParticles;
    public required MudJumper mudJumper;
    public float washTime = 2.2f;

    public void PullWaterHandle()
    {
        Need<Animator>().Trigger("Pull");
        Need<AudioSource>().Play();
        StartWaterParticles();
        CancelCalls();
        CallLater(nameof(WashSquirrel), 0.6f * washTime);
        CallLater(nameof(WashDecals), 0.6f * washTime);
        CallLater(nameof(ClearDecals), washTime);
        CallLater(nameof(StopWaterParticles), washTime);
        mudJumper.IncreaseInteractionCount();
    }

    public void StartWaterParticles() => waterParticles.Play();

    public void StopWaterParticles() => waterParticles.Stop();

    protected override void Start() => StopWaterParticles();

    /// <summary>Who leaves under the shower finds everybody clean.</summary>
    protected override void OnDisable()
    {
        if (IsCallPending(nameof(WashSquirrel))) WashSquirrel();
        CancelCalls();
    }

    void WashSquirrel() => mudJumper.HideDirtOnSquirrel();

    void WashDecals() => decalPool.WashDecals();

    void ClearDecals() => decalPool.ClearDecals();
}
