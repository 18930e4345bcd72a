namespace Pao.Engine;

/// <summary>
/// Adds all voices up: voices → buses → limiter → device. Without a device the game's own clock moves the sound on,
/// so positions and "still playing" are always right, and in tests exact.
/// </summary>
public sealed class Mixer
{
    public const int Rate = 48000;

    /// <summary>Samples that are worked on together; loudness and effects change from block to block.</summary>
    internal const int Block = 256;

    /// <summary>In seconds: one sound twice within it is heard as one, only louder.</summary>
    const double Moment = 0.08;

    readonly Lock gate = new();
    readonly List<Beginning> beginnings = [];
    readonly List<Voice> voices = [], joining = [];
    readonly List<Bus> buses = [];
    readonly SampleHistory history = new();
    readonly Voice looseVoice;
    readonly float[] scratch = new float[Block * 2], unheard = new float[Block * 2];
    Limiter limiter = new();
    float reachedVolume = 1;
    double framesOwed, now;

    readonly record struct Beginning(Clip Sound, Voice Voice, float Pitch, float Loudness, double Time);

    public Mixer()
    {
        Master = AddBus("Master");
        buses.Add(Films);
        looseVoice = NewVoice();
    }

    public Bus Master { get; }

    /// <summary>Beside <see cref="Master"/>, which can be turned down for it.</summary>
    public Bus Films { get; } = new("Films", parent: null);

    public MixerParameters Parameters { get; } = new();

    /// <summary>The listener's volume: everything but the voices that ignore it.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>
    /// 2048 is heard within a blink. Less is heard sooner, but crackles while anything loads. The device starts anew with each change.
    /// </summary>
    public int BufferFrames { get; set; } = 2048;

    /// <summary>While the app is in the background, nothing sounds and no sound moves on.</summary>
    public bool IsPaused { get; set; }

    /// <summary>
    /// Time passes by itself, and not as fast as the game is simulated: a sound is read beside the game, and heard once it is there.
    /// </summary>
    public bool IsLive { get; set; }

    /// <summary>How many sounds have been started so far.</summary>
    internal int Started { get; set; }

    /// <summary>Hears of all that voices are told to do.</summary>
    internal Action<Voice, VoiceOrder>? Ordered { get; set; }

    /// <summary>Set by the device while it asks for sound.</summary>
    internal bool IsHeard { get; set; }

    public Voice NewVoice(Clip? clip = null) => new(this) { Clip = clip };

    /// <summary>Plays a sound that needs no steering, and that outlives whoever started it.</summary>
    public void Play(Clip clip, float volume = 1) => looseVoice.PlayOneShot(clip, volume);

    /// <summary>Without a parent its sound flows into <see cref="Master"/>.</summary>
    public Bus AddBus(string name, Bus? parent = null)
    {
        lock (gate)
        {
            var bus = new Bus(name, parent ?? Master);
            buses.Add(bus);
            return bus;
        }
    }

    public Bus? FindBus(string name) => buses.Find(bus => bus.Name == name);

    /// <summary>Once per frame, after the game's logic: hands over what changed, and moves the sound on if no device does.</summary>
    public void Update(double seconds)
    {
        Parameters.Update(seconds);
        now += seconds;
        while (beginnings is [var oldest, ..] && now - oldest.Time >= Moment) beginnings.RemoveAt(0);
        lock (gate)
        {
            voices.AddRange(joining);
            joining.Clear();
            foreach (var voice in voices) voice.HandOver();
            if (!IsHeard && !IsPaused) RenderUnheard(seconds);
            voices.RemoveAll(static voice => !voice.TakeBack());
        }
    }

    /// <summary>The newest samples that were sent out.</summary>
    public void GetOutput(Span<float> samples, int channel = 0) => history.Read(samples, channel);

    /// <inheritdoc cref="SampleHistory.GetSpectrum"/>
    public void GetSpectrum(Span<float> bins, int channel = 0, SpectrumWindow window = SpectrumWindow.Hann) =>
        history.GetSpectrum(bins, channel, window);

    /// <summary>Fills interleaved stereo samples. The device's thread calls this.</summary>
    internal void Render(Span<float> output)
    {
        if (IsPaused)
        {
            output.Clear();
            return;
        }
        lock (gate)
        {
            while (output.Length > 0)
            {
                int length = Math.Min(output.Length, Block * 2);
                RenderBlock(output[..length]);
                output = output[length..];
            }
        }
    }

    /// <summary>
    /// False for a sound that began a moment ago, at this pitch and no softer: ten things that squeak at once are not ten times as loud.
    /// </summary>
    internal bool Begin(Clip sound, Voice voice, float loudness)
    {
        foreach (Beginning other in beginnings)
            if (other.Sound == sound && other.Pitch == voice.Pitch && other.Loudness >= loudness && other.Voice.HasOneShots) return false;
        beginnings.Add(new(sound, voice, voice.Pitch, loudness, now));
        return true;
    }

    /// <summary>The device hears of it only when it has been told what it is.</summary>
    internal void Add(Voice voice) => joining.Add(voice);

    void RenderUnheard(double seconds)
    {
        framesOwed += seconds * Rate;
        int frames = (int)(framesOwed + 1e-3); // times of frames are rounded
        framesOwed -= frames;
        for (; frames > 0; frames -= Block) RenderBlock(unheard.AsSpan(0, Math.Min(frames, Block) * 2));
    }

    void RenderBlock(Span<float> output)
    {
        foreach (var bus in buses) bus.Clear(output.Length / 2);
        output.Clear();
        float volume = Volume;
        foreach (var voice in voices) voice.FallIntoStep();
        foreach (var voice in voices) voice.Mix(scratch.AsSpan(0, output.Length), reachedVolume, volume);
        reachedVolume = volume;
        for (int i = buses.Count - 1; i >= 0; i--) buses[i].Flow(output); // children were added after their parents
        limiter.Process(output);
        history.Add(output);
    }
}
