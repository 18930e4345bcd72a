using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>A value over time, in seconds: a pitch, a loudness, a filter.</summary>
delegate float Curve(float seconds);

/// <summary>
/// The blocks that sounds are built of. A sound is a mono float[]; chance is seeded, so a recipe always gives the same file.
/// </summary>
static class Synth
{
    public const int Rate = 48000;

    public static float[] Make(float seconds, Curve curve)
    {
        var sound = new float[(int)(seconds * Rate)];
        for (int i = 0; i < sound.Length; i++) sound[i] = curve((float)i / Rate);
        return sound;
    }

    public static float[] Noise(float seconds, int seed = 1)
    {
        var random = new Random(seed);
        return Make(seconds, _ => random.NextSingle() * 2 - 1);
    }

    /// <summary>0 to 1, without a pattern that could be heard, and the same for the same number.</summary>
    public static float Chance(int number)
    {
        float scattered = Sin(number * 12.9898f + 4) * 43758.547f;
        return scattered - Floor(scattered);
    }

    /// <summary>A pure tone whose pitch follows a curve.</summary>
    public static float[] Tone(float seconds, Curve pitch)
    {
        float phase = 0;
        return Make(seconds, t => Sin(Tau * (phase = (phase + pitch(t) / Rate) % 1)));
    }

    /// <summary>Straight lines through points of time and value.</summary>
    public static Curve Line(params (float Time, float Value)[] points) => t =>
    {
        if (t <= points[0].Time) return points[0].Value;
        for (int i = 1; i < points.Length; i++)
        {
            var (from, to) = (points[i - 1], points[i]);
            if (t < to.Time) return from.Value + (to.Value - from.Value) * (t - from.Time) / (to.Time - from.Time);
        }
        return points[^1].Value;
    };

    public static Curve Always(float value) => _ => value;

    /// <summary>Struck or plucked: at once there, gone after some times <paramref name="seconds"/>.</summary>
    public static Curve Decay(float seconds) => t => Min(1, t * 1000) * Exp(-t / seconds);

    /// <summary>Swells up and dies away like a breath.</summary>
    public static Curve Swell(float seconds) => t => Pow(Sin(PI * Clamp(t / seconds)), 2);

    public static float[] Mix(params float[][] sounds)
    {
        var sum = new float[sounds.Max(sound => sound.Length)];
        foreach (var sound in sounds)
            for (int i = 0; i < sound.Length; i++) sum[i] += sound[i];
        return sum;
    }

    /// <summary>One sound per index, each at its own time.</summary>
    public static float[] Repeat(int times, Func<int, float[]> make) => Mix([.. Enumerable.Range(0, times).Select(make)]);

    extension(float[] sound)
    {
        public float[] At(float seconds) => [.. new float[(int)(seconds * Rate)], .. sound];

        /// <summary>As loud as it can be: for parts that are mixed with others.</summary>
        public float[] Full() => sound.Times(1 / sound.Max(Abs));

        /// <summary>The same at twice the rate.</summary>
        public float[] Doubled() =>
            [.. sound.SelectMany((sample, i) => (float[])[sample, (sample + sound[Math.Min(i + 1, sound.Length - 1)]) / 2])];

        public float[] Times(float gain) => [.. sound.Select(sample => sample * gain)];

        public float[] Times(Curve loudness) => [.. sound.Select((sample, i) => sample * loudness((float)i / Rate))];

        /// <summary>Loudness along lines through points.</summary>
        public float[] Shape(params (float, float)[] points) => sound.Times(Line(points));

        public float[] Low(float cutoff)
        {
            float share = 1 - Exp(-Tau * cutoff / Rate), state = 0;
            return [.. sound.Select(sample => state += share * (sample - state))];
        }

        public float[] High(float cutoff)
        {
            var low = sound.Low(cutoff);
            return [.. sound.Select((sample, i) => sample - low[i])];
        }

        public float[] Band(float centre, float sharpness) => sound.Band(Always(centre), sharpness);

        /// <summary>Lets through what lies around a pitch that may move.</summary>
        public float[] Band(Curve centre, float sharpness)
        {
            var result = new float[sound.Length];
            float first = 0, second = 0, damping = 1 / sharpness;
            for (int i = 0; i < sound.Length; i++)
            {
                float g = Tan(PI * Min(centre((float)i / Rate), 20000) / Rate);
                float high = (sound[i] - first * (damping + g) - second) / (1 + g * (g + damping));
                float band = first + g * high;
                first = band + g * high;
                second += 2 * g * band;
                result[i] = band * damping;
            }
            return result;
        }
    }

    static float Clamp(float value) => Math.Clamp(value, 0, 1);
}
