namespace Pao.Engine;

public sealed class Echo : Effect
{
    const int RingLength = 1 << 18;

    readonly float[] ring = new float[RingLength];
    int at;

    /// <summary>Seconds between two echoes, up to 2.7.</summary>
    public float Delay { get; set; } = 0.3f;

    /// <summary>How loud each echo is, compared with the one before.</summary>
    public float Feedback { get; set; } = 0.4f;

    public float Amount { get; set; } = 0.5f;

    internal override void Process(Span<float> stereo)
    {
        int delay = Math.Clamp((int)(Delay * Mixer.Rate) * 2, 2, RingLength - 2);
        foreach (ref float sample in stereo)
        {
            float echo = ring[(at - delay) & (RingLength - 1)];
            ring[at] = sample + echo * Feedback;
            at = (at + 1) & (RingLength - 1);
            sample += echo * Amount;
        }
    }
}
