namespace Pao.Goos;

/// <summary>The chime of a crystal that is kept for good.</summary>
[Requires(typeof(AudioSource))]
public sealed class PlayCrystalCollectionSound : Component
{
    public void PlaySound() => Need<AudioSource>().Play();
}
