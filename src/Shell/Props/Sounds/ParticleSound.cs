namespace Pao.Shell;

/// <summary>Sounds when particles of its object come, and when they go: one sound a frame, however many they are.</summary>
[Requires(typeof(AudioSource))]
public sealed class ParticleSound : Component
{
    /// <summary>Plays the sets instead of the single clips. They replace each other, where clips ring on.</summary>
    public bool useSimpleAudio;

    public SimpleAudio? birthSoundSA, deathSoundSA;
    public Clip? birthSoundAC, deathSoundAC;

    ParticleSystem myParticleSystem = null!;
    AudioSource myAudioSource = null!;
    int count;

    public void PlayBirthSound() => Play(birthSoundSA, birthSoundAC);

    public void PlayDeathSound() => Play(deathSoundSA, deathSoundAC);

    protected override void Awake()
    {
        myParticleSystem = Need<ParticleSystem>();
        myAudioSource = Need<AudioSource>();
    }

    protected override void LateUpdate()
    {
        if (!myParticleSystem.IsAlive) return;
        int now = myParticleSystem.Count;
        if (now > count) PlayBirthSound();
        else if (now < count) PlayDeathSound();
        count = now;
    }

    void Play(SimpleAudio? set, Clip? clip)
    {
        if (useSimpleAudio) myAudioSource.Play(set);
        else myAudioSource.PlayOneShot(clip);
    }
}
