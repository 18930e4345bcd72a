namespace Pao.Engine;

/// <summary>
/// Higher or lower without getting faster or slower: two reading heads run through the last 50 ms,
/// half a window apart, and each is silent while it jumps back.
/// </summary>
public sealed class PitchShift : Effect
{
    const int Window = 2400;

    readonly DelayLine line = new(4096);
    float phase;

    /// <summary>2 is an octave up, 0.5 an octave down.</summary>
    public float Ratio { get; set; } = 1;

    internal override void Process(Span<float> stereo)
    {
        float ratio = Ratio;
        if (Math.Abs(ratio - 1) < 0.001f) return;
        for (int i = 0; i < stereo.Length; i += 2)
        {
            line.Add(new(stereo[i], stereo[i + 1]));
            phase += (1 - ratio) / Window;
            phase -= MathF.Floor(phase);
            float loudness = MathF.Sin(MathF.PI * phase);
            var mixed = Vector2.Lerp(line.Read((phase + 0.5f) % 1 * Window), line.Read(phase * Window), loudness * loudness);
            stereo[i] = mixed.X;
            stereo[i + 1] = mixed.Y;
        }
    }
}
