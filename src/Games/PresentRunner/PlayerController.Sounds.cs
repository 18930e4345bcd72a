namespace Pao.Games.PresentRunner;

public sealed partial class PlayerController
{
    public AudioSource _jumpAudioSource = null!, _doubleJumpAudioSource = null!, _bumpSound = null!, _endSound = null!, _dieSound = null!;
    public Clip _jumpSound = null!, _jumpSoundSecond = null!, _jumpSoundThird = null!;
    public Clip _doubleJumpSound = null!, _doubleJumpSoundSecond = null!, _doubleJumpSoundThird = null!;
    public ParticleSystem _bumpParticles = null!;

    public void PlayRandomJumpSound() => PlayOne(_jumpAudioSource, _jumpSound, _jumpSoundSecond, _jumpSoundThird);

    public void PlayRandomDoubleJumpSound() =>
        PlayOne(_doubleJumpAudioSource, _doubleJumpSound, _doubleJumpSoundSecond, _doubleJumpSoundThird);

    static void PlayOne(AudioSource source, params ReadOnlySpan<Clip> clips)
    {
        source.Clip = clips[Chance.Next(clips.Length)];
        source.Play();
    }
}
