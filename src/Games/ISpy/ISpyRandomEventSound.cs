namespace Pao.Games.ISpy;

/// <summary>What is heard while somebody does something by themselves.</summary>
[Requires(typeof(AudioSource))]
public sealed class ISpyRandomEventSound : Component
{
    public required Clip randomEventSound;

    public void PlaySounfForRandomEvent()
    {
        Need<AudioSource>().Stop();
        Need<AudioSource>().PlayOneShot(randomEventSound);
    }
}
