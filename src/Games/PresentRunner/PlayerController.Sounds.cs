namespace Pao.Games.PresentRunner;

public sealed partial class PlayerController
{
    public AudioSource jumpAudioSource = null!, doubleJumpAudioSource = null!, bumpSound = null!, endSound = null!, dieSound = null!;
    public Clip jumpSound = null!, jumpSoundSecond = null!, jumpSoundThird = null!;
    public Clip doubleJumpSound = null!, doubleJumpSoundSecond = null!, doubleJumpSoundThird = null!;
    public ParticleSystem bumpParticles = null!;

    public void PlayRandomJumpSound() => PlayOne(jumpAudioSource, jumpSound, jumpSoundSecond, jumpSoundThird);

    public void PlayRandomDoubleJumpSound() => PlayOne(doubleJumpAudioSource, doubleJumpSound, doubleJumpSoundSecond, doubleJumpSoundThird);

    static void PlayOne(AudioSource source, params ReadOnlySpan<Clip> clips)
    {
        source.Clip = clips[Chance.Next(clips.Length)];
        source.Play();
    }
}
