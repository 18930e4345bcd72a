namespace Pao.Rooms.Sandbox;

/// <summary>Rushes with somebody in them.</summary>
[Requires(typeof(Animator)), Requires(typeof(AudioSource))]
public sealed class SandboxRushesDuck : Component
{
    public string animName = "";
    public Clip? rushesSound, duckSound;

    AudioSource audioSource = null!;

    public void PlayAnim() => Need<Animator>().Play(animName, 0.05f);

    /// <summary>Called by the animation.</summary>
    public void PlayRushesSound() => Play(rushesSound);

    /// <inheritdoc cref="PlayRushesSound"/>
    public void PlayDuckSound() => Play(duckSound);

    protected override void Start() => audioSource = Need<AudioSource>();

    void Play(Clip? sound)
    {
        audioSource.Clip = sound;
        audioSource.Play();
    }
}
