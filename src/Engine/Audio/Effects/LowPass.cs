namespace Pao.Engine;

/// <summary>Muffles: sounds from the next room, or from under water.</summary>
public sealed class LowPass : Effect
{
    public const float Open = 20000;

    const float Resonance = 0.707f;

    float reachedCutoff, b0, b1, a1, a2;
    float left1, left2, right1, right2;

    /// <summary>In Hz; from <see cref="Open"/> on nothing is changed.</summary>
    public float Cutoff { get; set; } = Open;

    internal override void Process(Span<float> stereo)
    {
        float cutoff = Cutoff;
        if (cutoff >= Open) return;
        if (cutoff != reachedCutoff) Tune(cutoff);
        for (int i = 0; i < stereo.Length; i += 2)
        {
            stereo[i] = Filter(stereo[i], ref left1, ref left2);
            stereo[i + 1] = Filter(stereo[i + 1], ref right1, ref right2);
        }
    }

    void Tune(float cutoff)
    {
        reachedCutoff = cutoff;
        var (sine, cosine) = MathF.SinCos(MathF.Tau * Math.Max(cutoff, 20) / Mixer.Rate);
        float width = sine / (2 * Resonance), scale = 1 / (1 + width);
        b1 = (1 - cosine) * scale;
        b0 = b1 / 2;
        a1 = -2 * cosine * scale;
        a2 = (1 - width) * scale;
    }

    float Filter(float input, ref float first, ref float second)
    {
        float output = b0 * input + first;
        first = b1 * input - a1 * output + second;
        second = b0 * input - a2 * output;
        return output;
    }
}
