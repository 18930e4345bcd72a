namespace Pao.Shell;

/// <summary>
/// Switches the particles of its object on and off. They are off until the first time:
/// <c>chimney.OnTap(smoke.Add&lt;ToggleParticleSystem&gt;(), s => s.ToggleParticles())</c>
/// </summary>
[Requires(typeof(ParticleSystem))]
public sealed class ToggleParticleSystem : Component
{
    bool isInUse;

    ParticleSystem particleSystem => Need<ParticleSystem>();

    public void ToggleParticles()
    {
        bool play = !particleSystem.IsPlaying;
        if (play) GameObject.IsActive = true;
        ToggleParticles(play);
        if (!play) GameObject.IsActive = false;
    }

    /// <summary>Leaves the object as it is, so that the living ones can finish.</summary>
    public void ToggleParticles(bool play)
    {
        isInUse = true;
        if (play) particleSystem.Play();
        else particleSystem.Stop();
    }

    protected override void Start()
    {
        // It may have been hidden in the scene, so that its first use is what starts it.
        if (!isInUse) GameObject.IsActive = false;
    }
}
