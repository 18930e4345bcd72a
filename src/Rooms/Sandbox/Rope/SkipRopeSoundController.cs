namespace Pao.Rooms.Sandbox;

/// <summary>The rope's two sounds, played by its animation.</summary>
[Requires(typeof(AudioSource))]
public sealed class SkipRopeSoundController : Component
{
    public required Clip whooshSound, ropeHitGroundSound;

    public void PlayRopeWhoosh() => Play(whooshSound);

    public void PlayGroundHitSound() => Play(ropeHitGroundSound);

    void Play(Clip? sound)
    {
        AudioSource audio = Need<AudioSource>();
        audio.Clip = sound;
        audio.Play();
    }
}
