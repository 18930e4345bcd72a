namespace Pao.Tools.Sounds;

/// <summary>Brings a raw sound to the loudness of its kind and trims its end.</summary>
static class Mastering
{
    const float HighestPeak = 0.7f; // lossy coding overshoots, and sounds add up
    const float Inaudible = 0.0005f;

    public static float[] Finish(float[] samples, int rate, SoundKind kind)
    {
        float gain = MathF.Pow(10, (kind.Loudness - Loudness.Measure(samples, rate, kind.IsShort)) / 20);
        gain = Math.Min(gain, HighestPeak / samples.Max(MathF.Abs));
        float[] finished = [.. samples.Select(sample => sample * gain)];
        if (kind.IsLoop) return finished;

        int length = finished.Length;
        while (length > rate / 20 && MathF.Abs(finished[length - 1]) < Inaudible) length--;
        finished = finished[..length];
        int fade = rate / 200;
        for (int i = 0; i < fade; i++) finished[^(i + 1)] *= (float)i / fade;
        return finished;
    }
}
