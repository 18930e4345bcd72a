/*
 * Measures loudness by weighting the samples with two filters, taking the energy of overlapping
 * moments and turning that into decibels. Both public Measure methods get their energies from
 * Moments and hand them to the private one, which returns either the loudest moment or an average
 * without the quiet parts.
 */
namespace Pao.Tools.Sounds;

/// <summary>Loudness as people hear it (ITU-R BS.1770), in LUFS. A mono sound counts as it is heard: from two speakers.</summary>
static class Loudness
{
    const double Silence = -70;

    /// <param name="ofLoudestMoment">For short sounds: the loudest 0.4 s instead of the whole.</param>
    public static float Measure(float[] samples, int rate, bool ofLoudestMoment) =>
        Measure(Moments(samples, rate), ofLoudestMoment);

    /// <summary>
    /// Moments doubles its energies for mono, so halving the sum leaves left plus right. Two equal
    /// channels thus measure the same as one mono sound.
    /// </summary>
    public static float Measure(float[] left, float[] right, int rate, bool ofLoudestMoment) =>
        Measure([.. Moments(left, rate).Zip(Moments(right, rate), (one, other) => (one + other) / 2)], ofLoudestMoment);

    static float Measure(List<double> energies, bool ofLoudestMoment)
    {
        if (ofLoudestMoment) return (float)ToLufs(energies.Max());

        // The silent moments go first, since they would pull down the average from which the
        // second gate is set. If nothing remains, the answer is -70.
        energies.RemoveAll(energy => ToLufs(energy) < Silence);
        if (energies.Count == 0) return (float)Silence;
        double gate = ToLufs(energies.Average()) - 10; // pauses don't make speech quieter
        return (float)ToLufs(energies.Where(energy => ToLufs(energy) >= gate).Average());
    }

    /// <summary>The energy of each 0.4 s.</summary>
    static List<double> Moments(float[] sound, int rate)
    {
        float[] samples = WeighByEar(sound, rate);
        // At 48000 samples a second a window has 19200 and the next starts 4800 later, so
        // neighbours share three quarters.
        int window = rate * 2 / 5;
        var energies = new List<double>();
        // The first window is taken even if the sound is shorter, so the list is never empty and
        // Max has something to find. A short sound is still divided by the full window and counts
        // as if silence followed.
        for (int start = 0; start == 0 || start + window <= samples.Length; start += window / 4)
        {
            double sum = 0;
            for (int i = start; i < Math.Min(start + window, samples.Length); i++) sum += samples[i] * samples[i];
            energies.Add(2 * sum / window);
        }
        return energies;
    }

    /// <summary>
    /// The tiny addend keeps the logarithm finite: an energy of 0 gives about -120.7, well under
    /// the silence limit.
    /// </summary>
    static double ToLufs(double energy) => -0.691 + 10 * Math.Log10(energy + 1e-12);

    /// <summary>The standard's two filters: the head lifts treble, and deep bass is hardly heard.</summary>
    static float[] WeighByEar(float[] samples, int rate)
    {
        // The coefficients are worked out from the sample rate, so both filters keep their
        // frequencies at any rate. The shelf's gain is 4 dB, a factor of about 1.58.
        double k = Math.Tan(Math.PI * 1681.97 / rate), q = 0.7072, high = Math.Pow(10, 4 / 20.0), band = Math.Pow(high, 0.4997);
        double scale = 1 + k / q + k * k;
        var lifted = Filter(samples, (high + band * k / q + k * k) / scale, 2 * (k * k - high) / scale,
            (high - band * k / q + k * k) / scale, 2 * (k * k - 1) / scale, (1 - k / q + k * k) / scale);
        k = Math.Tan(Math.PI * 38.135 / rate);
        q = 0.5003;
        scale = 1 + k / q + k * k;
        return Filter(lifted, 1, -2, 1, 2 * (k * k - 1) / scale, (1 - k / q + k * k) / scale);
    }

    /// <summary>
    /// A second-order filter whose coefficients are already divided by a0. The two state values
    /// carry over from sample to sample and are kept in double, because rounding errors would feed
    /// back through a1 and a2.
    /// </summary>
    static float[] Filter(float[] samples, double b0, double b1, double b2, double a1, double a2)
    {
        double first = 0, second = 0;
        var filtered = new float[samples.Length];
        for (int i = 0; i < samples.Length; i++)
        {
            double output = b0 * samples[i] + first;
            first = b1 * samples[i] - a1 * output + second;
            second = b2 * samples[i] - a2 * output;
            filtered[i] = (float)output;
        }
        return filtered;
    }
}
