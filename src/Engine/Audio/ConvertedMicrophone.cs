namespace Pao.Engine;

/// <summary>Hears with another one, and gives as many samples a second as are wanted.</summary>
sealed class ConvertedMicrophone(IMicrophone microphone, int rate) : IMicrophone
{
    readonly double step = (double)microphone.Rate / rate;
    float[] samples = [];

    /// <summary>The newest sample that was heard, and how far after it the next one to give lies.</summary>
    float last;
    double next;

    public int Rate => rate;

    public bool IsLost => microphone.IsLost;

    public ReadOnlySpan<float> Take()
    {
        ReadOnlySpan<float> heard = microphone.Take();
        int count = 0, most = (int)(heard.Length / step) + 2; // where they fit exactly, rounding may let in one more
        if (samples.Length < most) samples = new float[most];
        for (; next < heard.Length; next += step)
        {
            int after = (int)next;
            samples[count++] = MathHelper.Lerp(after == 0 ? last : heard[after - 1], heard[after], (float)(next - after));
        }
        next -= heard.Length;
        if (heard.Length > 0) last = heard[^1];
        return samples.AsSpan(0, count);
    }

    public void Dispose() => microphone.Dispose();
}
