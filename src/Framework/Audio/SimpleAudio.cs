using Mox.Kaprio;

namespace Mox.Kaprio;

/// <summary>
/// A sound with a little variety, shared by all who play it:
/// <c>new SimpleAudio(scene.Sound("pop1"), scene.Sound("pop2")) { pitch = new(0.9f, 1.1f) }</c>
/// </summary>
public sealed class SimpleAudio(params IEnumerable<Clip> clips) : Asset
{
    /// <summary>Hears the name of each clip that is played.</summary>
    public static Action<string>? OnPlay;

    /// <summary>One of them is played each time.</summary>
    public List<Clip> audioClips = [.. clips];

    public RangedFloat volume = RangedFloat.One;

    /// <summary>1 is the normal speed.</summary>
    public RangedFloat pitch = RangedFloat.One;

    public bool looping;

    public IReadOnlyList<Clip> AudioClips => audioClips;
    public RangedFloat Volume => volume;
    public RangedFloat Pitch => pitch;
    public bool Looping => looping;
}

public static class SimpleAudioExtensions
{
    /// <summary>Replaces what the source plays: <c>source.Play(pop)</c></summary>
    public static void Play(this AudioSource? source, SimpleAudio? audioAsset)
    {
        if (source == null) LogUtils.LogError("Source was null!");
        else if (audioAsset == null) LogUtils.LogError("SimpleAudio was null!");
        else if (audioAsset.audioClips.Count == 0) LogUtils.LogError("Trying to play audio without defined clips!");
        else
        {
            Clip clip = audioAsset.audioClips.GetRandomElement();
            source.Clip = clip;
            source.Volume = audioAsset.volume.Value;
            source.Pitch = audioAsset.pitch.Value;
            source.Loop = audioAsset.looping;
            source.Play();
            SimpleAudio.OnPlay.InvokeWithCatch(clip.Name);
        }
    }
}
