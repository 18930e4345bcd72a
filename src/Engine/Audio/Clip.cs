namespace Pao.Engine;

/// <summary>
/// Samples in memory: 16 bit, interleaved. A clip may still be growing (decoder, download, microphone):
/// a voice that reaches the edge of what is there waits, and goes on when more has come.
/// The sound of a file is read when somebody wants to hear it or to know something about it.
/// </summary>
public sealed class Clip
{
    readonly Lock reading = new();
    short[] samples;
    int rate = Mixer.Rate, channels = 1;
    volatile int frames;
    volatile bool isComplete, isEmpty;
    volatile string? unreadFile;
    LongSound? longSound;

    public Clip(int frames, int channels = 1, int rate = Mixer.Rate, string name = "") : this(name)
    {
        SetFormat(channels, rate, frames);
        this.frames = frames;
        isComplete = true;
    }

    Clip(string name)
    {
        Name = name;
        samples = [];
    }

    public string Name { get; }
    public int Rate => GetReady().Now.Rate;
    public int Channels => GetReady().Now.Channels;

    /// <summary>Samples per channel that are there by now.</summary>
    public int Frames => GetReady().Now.Frames;

    /// <summary>Length in seconds of what is there by now.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>False while more is on its way.</summary>
    public bool IsComplete => GetReady().Now.IsComplete;

    public static Clip FromSamples(ReadOnlySpan<float> interleaved, int channels = 1, int rate = Mixer.Rate, string name = "")
    {
        var clip = new Clip(interleaved.Length / channels, channels, rate, name);
        clip.Write(0, interleaved);
        return clip;
    }

    /// <summary>Nothing in its file was a sound: it is a short silence.</summary>
    public bool IsEmpty => isEmpty || longSound?.Now is { IsComplete: true, Frames: 0 };

    /// <summary>Decodes the whole sound before returning. <paramref name="name"/> ends in .ogg, .mp3 or .wav.</summary>
    public static Clip Load(Stream stream, string name)
    {
        var clip = new Clip(Path.GetFileNameWithoutExtension(name));
        clip.Decode(() => stream, name);
        return clip;
    }

    /// <summary>
    /// The sound of a file, from the program's folder or with a full path. Any thread may ask; while someone holds the clip,
    /// all get the same one. A missing or damaged file is an error in the log and a short silence.
    /// </summary>
    public static Clip Load(string file) => ClipFiles.Load(file);

    internal static Clip Unread(string path) => new(Path.GetFileNameWithoutExtension(path)) { unreadFile = path };

    /// <summary>Lets it grow in the background, if its file hasn't been read yet.</summary>
    internal void BeginToRead()
    {
        if (unreadFile is not null) Task.Run(GetReady);
    }

    /// <summary>Reads its file, if that hasn't been done. Any thread may ask.</summary>
    public Clip GetReady()
    {
        if (unreadFile is null) return this;
        lock (reading)
            if (unreadFile is { } path)
            {
                Decode(() => File.OpenRead(path), path);
                unreadFile = null;
            }
        return this;
    }

    /// <summary>
    /// For one voice, and for sounds of many minutes, which may still be arriving: only the seconds around the place that is heard are in
    /// memory. It can't loop. <paramref name="open"/> is asked again when the voice goes back.
    /// </summary>
    public static Clip DecodeWhilePlaying(Func<Stream> open, string name)
    {
        var clip = new Clip(Path.GetFileNameWithoutExtension(name)) { longSound = new LongSound(open, name) };
        clip.At(0);
        return clip;
    }

    /// <summary>How many seconds of sound an MP3 file holds, without decoding them; 0 when it isn't one.</summary>
    public static float MeasureMp3(byte[] file) => ClipDecoder.MeasureMp3(file);

    /// <summary>Returns at once and decodes in the background: music longer than a minute.</summary>
    public static Clip LoadWhilePlaying(Stream stream, string name)
    {
        var clip = new Clip(Path.GetFileNameWithoutExtension(name));
        new Thread(() => clip.Decode(() => stream, name)) { IsBackground = true, Name = "Decode " + name }.Start();
        return clip;
    }

    /// <summary>Overwrites samples in place, going on at the beginning when it reaches the end.</summary>
    public void Write(int frame, ReadOnlySpan<float> interleaved)
    {
        int end = frames * Channels;
        if (end == 0) return;
        for (int at = frame * Channels % end; interleaved.Length > 0; at = 0)
        {
            int count = Math.Min(interleaved.Length, end - at);
            ToShorts(interleaved[..count], samples.AsSpan(at));
            interleaved = interleaved[count..];
        }
    }

    /// <summary>Copies interleaved samples from a position on; zeros after the end.</summary>
    public void Read(int frame, Span<float> interleaved)
    {
        ClipData now = GetReady().At(frame);
        int at = (frame - now.First) * now.Channels, end = (now.Frames - now.First) * now.Channels;
        for (int i = 0; i < interleaved.Length; i++, at++) interleaved[i] = at < end ? now.Samples[at] / 32767f : 0;
    }

    /// <summary>What is there by now. Taken in this order: a growing clip writes the other way round.</summary>
    internal ClipData Now
    {
        get
        {
            if (longSound is not null) return longSound.Now;
            bool complete = isComplete;
            int length = frames;
            return new(Volatile.Read(ref samples), length, complete, channels, rate);
        }
    }

    /// <summary>What is there around a place that somebody listens to.</summary>
    internal ClipData At(int frame) => longSound?.At(frame) ?? Now;

    internal void SetFormat(int channels, int rate, long expectedFrames)
    {
        if (channels is < 1 or > 2 || rate is < 1000 or > 400_000)
            throw new InvalidDataException($"{channels} channels at {rate} Hz");
        (this.channels, this.rate) = (channels, rate);
        samples = new short[expectedFrames * channels];
    }

    internal void Append(ReadOnlySpan<float> interleaved)
    {
        int at = frames * channels, end = at + interleaved.Length;
        if (end > samples.Length)
        {
            var larger = new short[Math.Max(samples.Length * 2, end)];
            samples.AsSpan(0, at).CopyTo(larger);
            Volatile.Write(ref samples, larger);
        }
        ToShorts(interleaved, samples.AsSpan(at));
        frames = end / channels;
    }

    void Decode(Func<Stream> open, string file)
    {
        try
        {
            using Stream stream = open();
            ClipDecoder.Decode(stream, file, this);
        }
        catch (Exception problem)
        {
            Log.Error(problem, $"Sound {file} is damaged");
        }
        if (frames == 0)
        {
            isEmpty = true;
            Append(new float[rate / 10 * channels]);
        }
        isComplete = true;
    }

    internal static void ToShorts(ReadOnlySpan<float> from, Span<short> to)
    {
        for (int i = 0; i < from.Length; i++) to[i] = (short)Math.Clamp(MathF.Round(from[i] * 32767), -32768, 32767);
    }
}

/// <param name="First">Where in the clip the samples begin.</param>
readonly record struct ClipData(short[] Samples, int Frames, bool IsComplete, int Channels, int Rate, int First = 0);
