namespace Pao.Games.PresentRunner;

public sealed partial class PlayerController
{
    public required AudioSource _jumpAudioSource, _doubleJumpAudioSource, _bumpSound, _endSound, _dieSound;
    public required Clip _jumpSound, _jumpSoundSecond, _jumpSoundThird;
    public required Clip _doubleJumpSound, _doubleJumpSoundSecond, _doubleJumpSoundThird;
    public required ParticleSystem _bumpParticles;

    public void PlayRandomJumpSound() => PlayOne(_jumpAudioSource, _jumpSound, _jumpSoundSecond, _jumpSoundThird);

    public void PlayRandomDoubleJumpSound() =>
        PlayOne(_doubleJumpAudioSource, _doubleJumpSound, _doubleJumpSoundSecond, _doubleJumpSoundThird);

    /// <summary>Moves his lips to it.</summary>
    public void Speak(AudioSource words) => GameObject.GetInChildren<Character>()!.face.Speak(words);

    static void PlayOne(AudioSource source, params ReadOnlySpan<Clip> clips)
    {
        source.Clip = clips[Chance.Next(clips.Length)];
        source.Play();
    }
}
