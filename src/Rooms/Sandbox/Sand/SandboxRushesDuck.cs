namespace Pao.Rooms.Sandbox;

/// <summary>Rushes with somebody in them.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class SandboxRushesDuck : Component
{
    public string animName = "";
    public required Clip rushesSound, duckSound;

    AudioSource Audio => field ??= Need<AudioSource>();

    public void PlayAnim() => Need<Animator>().Play(animName, 0.05f);

    /// <summary>Called by the animation.</summary>
    public void PlayRushesSound() => Play(rushesSound);

    /// <inheritdoc cref="PlayRushesSound"/>
    public void PlayDuckSound() => Play(duckSound);

    void Play(Clip? sound)
    {
        Audio.Clip = sound;
        Audio.Play();
    }
}
