namespace Pao.Rooms.Bathroom;

/// <summary>Lets the tractor's animation start and stop its engine.</summary>
[Requires(typeof(AudioSource))]
public sealed class TractorSoundHandler : Component
{
    internal void PlayTractorSound() => Need<AudioSource>().Play();

    internal void StopTractorSound() => Need<AudioSource>().Stop();
}
