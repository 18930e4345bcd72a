namespace Pao.Games.Letters;

/// <summary>
/// All that is heard in the book: its tune on channel 0, voices and what happens while they speak on 1, everything else on 2.
/// Each page has its own, but a tune that was silenced stays silent.
/// </summary>
public sealed class AudioSources : Component
{
    static bool isTuneMuted;

    public static AudioSources instance { get; private set; } = null!;

    public bool IsTuneMuted
    {
        get => isTuneMuted;
        set => audioSources[0].Mute = isTuneMuted = value;
    }

    /// <summary>The channels.</summary>
    public AudioSource[] audioSources { get; private set; } = [];

    /// <summary>Lets a sound ring out beside whoever speaks.</summary>
    public static void PlayOneShotClipAt(Clip? clip, float volume = 1) => instance.audioSources[1].PlayOneShot(clip, volume);

    public static void PlayOneShotAt2(Clip? clip, float volume = 1) => instance.audioSources[2].PlayOneShot(clip, volume);

    /// <summary>One clip of several that follow each other. Those that are missing are left out.</summary>
    public static Clip? Combine(params Clip?[] clips)
    {
        Clip[] present = [.. clips.OfType<Clip>()];
        if (present.Length < 2) return present.FirstOrDefault();
        var samples = new float[present.Sum(clip => clip.Frames * clip.Channels)];
        int at = 0;
        foreach (Clip clip in present)
        {
            clip.Read(0, samples.AsSpan(at, clip.Frames * clip.Channels));
            at += clip.Frames * clip.Channels;
        }
        return Clip.FromSamples(samples, present[0].Channels, present[0].Rate, string.Join(" + ", present.Select(clip => clip.Name)));
    }

    public void PlayClip(Clip? clip) => Play(1, clip);

    public void PlayClipOn2(Clip? clip) => Play(2, clip);

    public bool IsPlayingOn2() => audioSources[2].IsPlaying;

    /// <summary>Silences the first channel that holds a clip of this name.</summary>
    public void StopClip(Clip? clip) => Array.Find(audioSources, source => clip is not null && source.Clip?.Name == clip.Name)?.Stop();

    /// <summary>Silences one channel, the first that sounds.</summary>
    public void StopAll() => Array.Find(audioSources, source => source.IsPlaying)?.Stop();

    protected override void Awake()
    {
        instance = this;
        audioSources = [World.Scenes.Find<Tune>()!, GameObject.AddSound(null), GameObject.AddSound(null)];
        audioSources[0].Mute = isTuneMuted;
    }

    void Play(int channel, Clip? clip)
    {
        if (clip is null) return;
        audioSources[channel].Clip = clip;
        audioSources[channel].Play();
    }
}
