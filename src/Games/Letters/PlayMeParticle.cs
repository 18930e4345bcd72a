namespace Pao.Games.Letters;

/// <summary>Lets an animation or a button scatter particles. The first two systems have operations of their own.</summary>
public sealed class PlayMeParticle : Component
{
    public required ParticleSystem[] Particles;

    public void Ruvo_PlayParticle(int idx) => Particles.ElementAtOrDefault(idx)?.Play();

    public void Ruvo_StopParticle(int idx) => Particles.ElementAtOrDefault(idx)?.Stop();

    public void Ruvo_PlayFirstParticle() => Ruvo_PlayParticle(0);

    public void Ruvo_StopFirstParticle() => Ruvo_StopParticle(0);

    public void Ruvo_PlaySecondParticle() => Ruvo_PlayParticle(1);

    public void Ruvo_StopSecondParticle() => Ruvo_StopParticle(1);
}
