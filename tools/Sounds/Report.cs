/*
 * Measures a finished Ogg file and prints its figures on one line, with the names of its faults at
 * the end. Print returns false if there is a fault, but prints the line all the same.
 */
namespace Pao.Tools.Sounds;

/// <summary>What can be told of a sound without hearing it.</summary>
static class Report
{
    /// <summary>Whatever is longer is music or lies in the background, and may grow out of silence.</summary>
    const float LongestAnswer = 3.9f;

    public static float Seconds(string file)
    {
        var (samples, rate) = OggFile.Read(file);
        return (float)samples.Length / rate;
    }

    /// <summary>One line about a file; false when it has a fault.</summary>
    public static bool Print(string file)
    {
        var (samples, rate) = OggFile.Read(file);
        float seconds = (float)samples.Length / rate, kilobytes = new FileInfo(file).Length / 1024f;
        float peak = samples.Max(MathF.Abs), offset = MathF.Abs(samples.Average());
        // A loud end is no fault if the start carries on from it: an end at 0.30 and a start at
        // 0.28 differ by only 0.02, below the limit of 0.04.
        float end = MathF.Abs(samples[^1]), seam = MathF.Abs(samples[0] - samples[^1]);
        // Counts up to the first sample that reaches 2% of the peak. In utter silence this gives
        // 0, and FAINT reports the file.
        float silence = (float)samples.TakeWhile(sample => MathF.Abs(sample) < peak * 0.02f).Count() / rate;
        (bool IsFault, string Name)[] faults =
        [
            (peak > 0.9f, "PEAK"),
            (peak < 0.05f, "FAINT"),
            (offset > 0.005f, "DC"),
            (Math.Min(end, seam) > 0.04f, "CLICK AT END"),
            (silence > 0.06f && seconds < LongestAnswer, "LATE START"),
        ];
        Console.WriteLine($"{Path.GetFileNameWithoutExtension(file),-18} {seconds,5:f2} s {kilobytes,6:f1} KB"
            + $"  loudest {Loudness.Measure(samples, rate, true),5:f1}  whole {Loudness.Measure(samples, rate, false),5:f1} LUFS"
            + $"  peak {20 * MathF.Log10(peak),5:f1} dB  starts {silence * 1000,2:f0} ms  about {Pitch(samples, rate),4:f0} Hz"
            + $"  {string.Join(", ", faults.Where(fault => fault.IsFault).Select(fault => fault.Name))}");
        return !faults.Any(fault => fault.IsFault);
    }

    static float Pitch(float[] samples, int rate)
    {
        int crossings = 0;
        // A swing crosses zero twice, so 880 crossings in one second give 440 Hz. Noise and
        // overtones add crossings.
        for (int i = 1; i < samples.Length; i++) if (samples[i - 1] < 0 != samples[i] < 0) crossings++;
        return crossings / 2f * rate / samples.Length;
    }
}
