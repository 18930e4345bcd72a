/*
 * Keeps the last 16384 stereo frames in a ring that Add fills and that Read and GetSpectrum look
 * back into. The gate guards the ring and its end, so a writer and a reader may be on different
 * threads. GetSpectrum copies one channel through Read, then weights and transforms it outside the
 * lock, so that adding waits only for the copy.
 */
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
            // Steps back two floats for each sample wanted, so the result runs from oldest to
            // newest. Adding Length keeps the index from going negative for up to 16384 samples.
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
    public void GetSpectrum(Span<float> bins, int channel, SpectrumWindow window)
    {
        int size = bins.Length * 2;
        if (real.Length != size) (real, imaginary) = (new float[size], new float[size]);
        Read(real, channel);
        imaginary.AsSpan().Clear();
        var weights = Weights(window);
        for (int i = 0; i < size; i++) real[i] *= WindowAt((float)i / size, weights);
        Fourier.Transform(real, imaginary);
        // A tone of amplitude 1 peaks at size / 2 times the window's mean, which is weights[0].
        // With 64 bins and Hann that is 128 / 2 * 0.5 = 32, and the scale is 1 / 32.
        float scale = 2 / (size * weights[0]);
        for (int i = 0; i < bins.Length; i++) bins[i] = scale * MathF.Sqrt(real[i] * real[i] + imaginary[i] * imaginary[i]);
    }

    static ReadOnlySpan<float> Weights(SpectrumWindow window) => window switch
    {
        SpectrumWindow.Rectangular => [1],
        SpectrumWindow.Hamming => [0.54f, 0.46f],
        SpectrumWindow.Hann => [0.5f, 0.5f],
        SpectrumWindow.Blackman => [0.42f, 0.5f, 0.08f],
        _ => [0.35875f, 0.48829f, 0.14128f, 0.01168f],
    };

    static float WindowAt(float place, ReadOnlySpan<float> weights)
    {
        float sum = 0;
        for (int i = 0; i < weights.Length; i++) sum += (i % 2 == 0 ? weights[i] : -weights[i]) * MathF.Cos(MathF.Tau * i * place);
        return sum;
    }
}
