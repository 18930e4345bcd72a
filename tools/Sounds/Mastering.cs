namespace Pao.Tools.Sounds;

/// <summary>Brings a raw sound to the loudness of its kind and trims its ends.</summary>
static class Mastering
{
    const float HighestPeak = 0.7f; // lossy coding overshoots, and sounds add up
    const float Inaudible = 0.0005f;
    const float Faint = 0.02f;

    public static float[] Finish(float[] samples, int rate, SoundKind kind)
    {
        float gain = MathF.Pow(10, (kind.Loudness - Loudness.Measure(samples, rate, kind.IsShort)) / 20);
        gain = Math.Min(gain, HighestPeak / samples.Max(MathF.Abs));
        float[] finished = [.. samples.Select(sample => sample * gain)];
        if (kind.IsLoop) return finished;

        // What answers a finger begins at once.
        float faint = Faint * finished.Max(MathF.Abs);
        int start = kind.IsShort ? Math.Max(0, Array.FindIndex(finished, sample => MathF.Abs(sample) > faint) - rate / 100) : 0;
        int end = finished.Length;
        while (end > start + rate / 20 && MathF.Abs(finished[end - 1]) < Inaudible) end--;
        finished = finished[start..end];
        int fade = rate / 200;
        for (int i = 0; i < fade; i++) finished[^(i + 1)] *= (float)i / fade;
        return finished;
    }
}
