namespace Pao.Games.ChristmasRace;

/// <summary>The motor, one noise and one voice at a time.</summary>
public sealed class AudioPlayer : Component
{
    public required AudioSource _moving, _effect, _voice;
    public required Character vehicle;

    float _movingVol;

    static Game Game => Game.Instance!;

    /// <summary>Nobody is interrupted, and the motor goes on as it is.</summary>
    public void PlayAudio(Sound sound)
    {
        AudioSource source = sound.Type switch { SoundType.Moving => _moving, SoundType.Effect => _effect, _ => _voice };
        bool isHeard = sound.Type switch
        {
            SoundType.Moving => source.Clip == sound.clip,
            SoundType.Voice => source.IsPlaying || vehicle.motor.IsTalking,
            _ => false,
        };
        if (isHeard) return;
        if (sound.IsMotor)
        {
            vehicle.motor.Say(sound.clip);
            return;
        }
        source.Stop();
        source.Clip = sound.clip;
        source.Play();
    }

    /// <param name="level">1 is as fast as presents alone can make it.</param>
    public void SetMoveVolumeAndPitch(float level)
    {
        _moving.Volume = Math.Clamp(level, 0, 1) * _movingVol;
        _moving.Pitch = 1 - Game.movingPitchBend + 2 * Game.movingPitchBend * level;
    }

    public void SetVolumeVariables()
    {
        _movingVol = Game.movingVolume * Game.masterVolume;
        _effect.Volume = Game.effectVolume * Game.masterVolume;
        _voice.Volume = Game.voiceVolume * Game.masterVolume;
    }

    protected override void Start() => SetVolumeVariables();

    protected override void OnEnable() => vehicle.triggerSound += PlayAudio;

    protected override void OnDisable() => vehicle.triggerSound -= PlayAudio;
}
