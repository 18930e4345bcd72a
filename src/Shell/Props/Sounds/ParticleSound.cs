namespace Pao.Shell;

/// <summary>Sounds when particles of its object come, and when they go: one sound a frame, however many they are.</summary>
[Requires(typeof(AudioSource))]
public sealed class ParticleSound : Component
{
    /// <summary>Plays the sets instead of the single clips. They replace each other, where clips ring on.</summary>
    public bool useSimpleAudio;

    public SimpleAudio? birthSoundSA, deathSoundSA;
    public Clip? birthSoundAC, deathSoundAC;

    int count;

    ParticleSystem Particles => field ??= Need<ParticleSystem>();
    AudioSource Audio => field ??= Need<AudioSource>();

    public void PlayBirthSound() => Play(birthSoundSA, birthSoundAC);

    public void PlayDeathSound() => Play(deathSoundSA, deathSoundAC);

    protected override void LateUpdate()
    {
        if (!Particles.IsAlive) return;
        int now = Particles.Count;
        if (now > count) PlayBirthSound();
        else if (now < count) PlayDeathSound();
        count = now;
    }

    void Play(SimpleAudio? set, Clip? clip)
    {
        if (useSimpleAudio) Audio.Play(set);
        else Audio.PlayOneShot(clip);
    }
}
