namespace Mox.Kaprio;

/// <summary>Lets a scene play a sound without code: <c>piece.OnTap(pop, p => p.PlaySimpleAudio())</c></summary>
public sealed class SimpleAudioComponent : Component
{
    /// <summary>Without one it takes that of its object.</summary>
    public AudioSource? audioSource;

    public SimpleAudio? asset;

    public void PlaySimpleAudio() => audioSource.Play(asset);

    protected override void Awake()
    {
        if (audioSource == null) audioSource = GameObject.GetOrAdd<AudioSource>();
    }
}
