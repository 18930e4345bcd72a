namespace Pao.Engine;

/// <summary>The newest samples of a sound, for figures that dance to it.</summary>
sealed class SampleHistory
{
    const int Length = 16384 * 2;

    readonly Lock gate = new();
    readonly float[] ring = new float[Length];
    float[] real = [], imaginary = [];
    int end;

    public void Add(ReadOnlySpan<float> stereo)
    {
        lock (gate)
        {
            foreach (float sample in stereo)
            {
                ring[end] = sample;
                end = (end + 1) % Length;
            }
        }
    }

    public void Clear()
    {
        lock (gate) ring.AsSpan().Clear();
    }

    public void Read(Span<float> samples, int channel)
    {
        lock (gate)
        {
            int at = end + Length - samples.Length * 2 + channel;
            foreach (ref float sample in samples)
            {
                sample = ring[at % Length];
                at += 2;
            }
        }
    }

    /// <summary>
    /// Fills 64 to 8192 bins (a power of two), from 0 Hz up to half the mixer's rate. A full-scale tone gives about 1 in its bin.
    /// </summary>
    public void GetSpectrum(Span<float> bins, int channel)
    {
        int size = bins.Length * 2;
        if (real.Length != size) (real, imaginary) = (new float[size], new float[size]);
        Read(real, channel);
        imaginary.AsSpan().Clear();
        for (int i = 0; i < size; i++) real[i] *= 0.5f - 0.5f * MathF.Cos(MathF.Tau * i / size);
        Fourier.Transform(real, imaginary);
        for (int i = 0; i < bins.Length; i++) bins[i] = MathF.Sqrt(real[i] * real[i] + imaginary[i] * imaginary[i]) * 4 / size;
    }
}
