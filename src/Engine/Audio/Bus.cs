namespace Pao.Engine;

/// <summary>A group of voices with a volume and effects of its own. Its sound flows into its parent.</summary>
public sealed class Bus
{
    /// <summary>No effect rings longer than this after its last input.</summary>
    const int LongestTail = Mixer.Rate * 6;

    /// <summary>Numbers nearer to zero than a float can hold exactly are very slow, and feedback loops are full of them.</summary>
    const float KeepFast = 1e-18f;

    readonly float[] buffer = new float[Mixer.Block * 2];
    float reachedVolume = 1;
    int quietFrames = LongestTail;

    internal Bus(string name, Bus? parent)
    {
        Name = name;
        Parent = parent;
    }

    public string Name { get; }
    public Bus? Parent { get; }
    public float Volume { get; set; } = 1;

    /// <summary>Of all that plays right into this bus: 2 is twice as fast and an octave higher.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>In the order in which the sound runs through them. Set a new list to change it.</summary>
    public IReadOnlyList<Effect> Effects { get; set; } = [];

    internal void Clear(int frames) => buffer.AsSpan(0, frames * 2).Clear();

    internal void Add(ReadOnlySpan<float> samples, float fromVolume, float toVolume)
    {
        float step = (toVolume - fromVolume) / (samples.Length / 2);
        for (int i = 0; i < samples.Length; i += 2)
        {
            fromVolume += step;
            buffer[i] += samples[i] * fromVolume;
            buffer[i + 1] += samples[i + 1] * fromVolume;
        }
    }

    /// <summary>Runs the effects and hands the sound on to the parent, or to the output.</summary>
    internal void Flow(Span<float> output)
    {
        var samples = buffer.AsSpan(0, output.Length);
        var effects = Effects;
        if (effects.Count > 0)
        {
            quietFrames = samples.ContainsAnyExcept(0f) ? 0 : quietFrames + samples.Length / 2;
            if (quietFrames < LongestTail)
            {
                foreach (ref float sample in samples) sample += KeepFast;
                for (int i = 0; i < effects.Count; i++) effects[i].Process(samples);
            }
        }
        float volume = Volume;
        if (Parent != null) Parent.Add(samples, reachedVolume, volume);
        else
        {
            float step = (volume - reachedVolume) / (samples.Length / 2);
            for (int i = 0; i < samples.Length; i++) output[i] += samples[i] * (reachedVolume + step * (i / 2 + 1));
        }
        reachedVolume = volume;
    }
}
