namespace Pao.Engine;

/// <summary>
/// Makes its object sound: one clip that can be steered, and any number of one-shots over it.
/// All of it falls silent when the object or the source is switched off, unless it <see cref="RingsOut"/>.
/// </summary>
public class AudioSource : Component
{
    readonly Voice voice = World.Current.Mixer.NewVoice();

    /// <summary>Another clip stops the one that plays; one-shots ring on.</summary>
    public Clip? Clip { get; set => Set(out field, value); }

    /// <summary>0 to 1.</summary>
    public float Volume { get; set => Set(out field, Math.Clamp(value, 0, 1)); } = 1;

    /// <summary>2 is twice as fast and an octave higher.</summary>
    public float Pitch { get; set => Set(out field, value); } = 1;

    /// <summary>From -1 (left) to 1 (right).</summary>
    public float Pan { get; set => Set(out field, value); }

    public bool Loop { get; set => Set(out field, value); }

    public bool Mute { get; set => Set(out field, value); }

    public bool IgnoresListenerVolume { get; set => Set(out field, value); }

    /// <summary>The mixer group that it sounds through; null is the mixer's own output.</summary>
    public Bus? Group { get; set => Set(out field, value); }

    /// <summary>Plays the clip each time that the source is switched on.</summary>
    public bool PlayOnAwake { get; set; }

    /// <summary>What it has begun is heard to its end, though its object is put away or its scene has gone.</summary>
    public bool RingsOut { get; set; }

    /// <summary>Includes one-shots and a delayed start; false while paused.</summary>
    public bool IsPlaying => voice.IsPlaying;

    /// <summary>Where it is in the clip, in samples. Writing nearly the same place changes nothing.</summary>
    public int SamplePosition
    {
        get => voice.Position;
        set => voice.Position = value;
    }

    /// <summary>Where it is in the clip, in seconds.</summary>
    public float Time
    {
        get => Clip == null || SamplePosition == 0 ? 0 : (float)SamplePosition / Clip.Rate;
        set => SamplePosition = Clip == null ? 0 : (int)MathF.Round(value * Clip.Rate);
    }

    /// <summary>Starts the clip, from the beginning if it plays already; goes on with a paused one.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        if (!IsActiveAndEnabled) return;
        Apply();
        voice.Play(seconds);
    }

    /// <summary>
    /// Starts the clip where another source is in its own, to the sample, as the instruments of a band do:
    /// <c>violin.PlayInStepWith(drums)</c>. From the beginning if that one is silent. With the same pitch they stay together.
    /// </summary>
    public void PlayInStepWith(AudioSource other)
    {
        if (!IsActiveAndEnabled) return;
        Apply();
        voice.PlayInStepWith(other.voice);
    }

    /// <summary>Lets a sound ring out over whatever else plays.</summary>
    public void PlayOneShot(Clip? clip) => PlayOneShot(clip, 1);

    public void PlayOneShot(Clip? clip, float volume)
    {
        if (clip == null || !IsActiveAndEnabled) return;
        Apply();
        voice.PlayOneShot(clip, volume);
    }

    /// <summary>Ends the clip and all one-shots.</summary>
    public void Stop() => voice.Stop();

    public void Pause() => voice.Pause();

    public void UnPause() => voice.Resume();

    /// <inheritdoc cref="Voice.GetOutput"/>
    public void GetOutput(Span<float> samples, int channel = 0) => voice.GetOutput(samples, channel);

    /// <summary>The loudest of its newest samples, for a mouth that moves with it. 0 while it is silent.</summary>
    public float GetPeak(int samples)
    {
        if (!IsPlaying) return 0;
        Span<float> newest = stackalloc float[samples];
        GetOutput(newest);
        float peak = 0;
        foreach (float sample in newest) peak = MathF.Max(peak, MathF.Abs(sample));
        return peak;
    }

    /// <inheritdoc cref="SampleHistory.GetSpectrum"/>
    public void GetSpectrum(Span<float> bins, int channel = 0, SpectrumWindow window = SpectrumWindow.Hann) =>
        voice.GetSpectrum(bins, channel, window);

    protected override void OnEnable()
    {
        if (PlayOnAwake && !IsPlaying) Play();
    }

    protected override void OnDisable()
    {
        if (!RingsOut) Stop();
    }

    void Set<T>(out T field, T value)
    {
        field = value;
        Apply();
    }

    /// <summary>Also before each start: the settings of a copy were written past the properties.</summary>
    void Apply()
    {
        voice.Clip = Clip;
        voice.Volume = Mute ? 0 : Volume;
        voice.Pitch = Pitch;
        voice.Pan = Pan;
        voice.Loop = Loop;
        voice.IgnoresListenerVolume = IgnoresListenerVolume;
        voice.Bus = Group ?? World.Current.Mixer.Master;
    }
}
