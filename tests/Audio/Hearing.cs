namespace Pao.Tests.Audio;

/// <summary>Sounds to test with, and ears.</summary>
static class Hearing
{
    public static Clip Tone(double pitch, double seconds, int rate = Mixer.Rate)
    {
        var samples = new float[(int)(seconds * rate)];
        for (int i = 0; i < samples.Length; i++) samples[i] = 0.5f * (float)Math.Sin(2 * Math.PI * pitch * i / rate);
        return Clip.FromSamples(samples, rate: rate);
    }

    public static float[] Newest(this Mixer mixer, double seconds)
    {
        var samples = new float[(int)(seconds * Mixer.Rate)];
        mixer.GetOutput(samples);
        return samples;
    }

    public static float Loudness(this float[] samples) => MathF.Sqrt(samples.Average(sample => sample * sample));

    public static double Pitch(this float[] samples)
    {
        int periods = 0;
        for (int i = 1; i < samples.Length; i++) if (samples[i - 1] < 0 && samples[i] >= 0) periods++;
        return periods * (double)Mixer.Rate / samples.Length;
    }
}
