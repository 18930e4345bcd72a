/*
 * Collects the mixer's output frame by frame through Listen, or a whole decoded file through Hear,
 * and measures loudness over all of it or over parts. Both channels are kept apart and must stay
 * equally long, as Measure cuts the same stretch from each.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Pao.Tools.Sounds;

namespace Pao.Tools;

/// <summary>Keeps what it hears, to say how loud that was.</summary>
sealed class Ear
{
    readonly List<float> left = [], right = [];
    readonly float[] frame = new float[Mixer.Rate / 60];

    public float Seconds => (float)left.Count / Mixer.Rate;

    public float Average => Measure(0, left.Count);

    /// <summary>Of the quieter moments: what somebody says or does now and then doesn't count.</summary>
    public float Usual
    {
        get
        {
            // Windows of three seconds, one starting at each full second: 10 seconds give 8, the
            // last from 7 to 10. At least 3 seconds must have been heard. The result is the window
            // a quarter of the way up from the quietest, here the third of 8.
            IEnumerable<int> starts = Enumerable.Range(0, (int)Seconds - 2);
            float[] parts = [.. starts.Select(second => Measure(second * Mixer.Rate, 3 * Mixer.Rate)).Order()];
            return parts[parts.Length / 4];
        }
    }

    public float Loudest => Measure(0, left.Count, ofLoudestMoment: true);

    /// <summary>
    /// The added 1e-6 keeps silence, or nothing heard at all, at -120 dB instead of a logarithm of
    /// zero.
    /// </summary>
    public float Peak => 20 * MathF.Log10(left.Concat(right).Select(MathF.Abs).Append(1e-6f).Max());

    /// <summary>What plays beside the mixer.</summary>
    public static Level Hear(string file)
    {
        ProcessStartInfo decoder = new("ffmpeg", ["-v", "error", "-i", file, "-f", "f32le", "-ac", "1", "-ar", $"{Mixer.Rate}", "-"])
        {
            RedirectStandardOutput = true,
        };
        using var bytes = new MemoryStream();
        using (Process process = Process.Start(decoder)!) process.StandardOutput.BaseStream.CopyTo(bytes);
        var ear = new Ear();
        ear.left.AddRange(MemoryMarshal.Cast<byte, float>(bytes.ToArray()));
        // The file is decoded to one channel, which serves for both sides.
        ear.right.AddRange(ear.left);
        return new(ear.Average, ear.Average, ear.Loudest, ear.Peak);
    }

    /// <summary>Takes in the frame that was just played.</summary>
    public void Listen()
    {
        Sound.Mixer.GetOutput(frame, 0);
        left.AddRange(frame);
        Sound.Mixer.GetOutput(frame, 1);
        right.AddRange(frame);
    }

    float Measure(int start, int length, bool ofLoudestMoment = false) =>
        Loudness.Measure([.. left.Slice(start, length)], [.. right.Slice(start, length)], Mixer.Rate, ofLoudestMoment);
}
