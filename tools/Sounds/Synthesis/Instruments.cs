using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>Things that make a tone: pitch in Hz, seconds → a sound about 1 loud.</summary>
static class Instruments
{
    public static float[] Marimba(float pitch, float seconds) =>
        Struck(pitch, seconds, (1, 0.8f, 90 / pitch), (3.93f, 0.2f, 18 / pitch), (9.2f, 0.07f, 6 / pitch));

    public static float[] Bell(float pitch, float seconds) => Struck(pitch, seconds,
        (1, 0.5f, seconds * 0.35f), (2.01f, 0.25f, seconds * 0.2f), (2.76f, 0.15f, seconds * 0.15f),
        (5.4f, 0.12f, seconds * 0.06f), (8.93f, 0.05f, seconds * 0.03f));

    /// <summary>
    /// A struck body: each part has its share of the pitch, its loudness, and the seconds after which it has faded to a third.
    /// </summary>
    public static float[] Struck(float pitch, float seconds, params (float Ratio, float Gain, float Decay)[] parts) => Make(seconds, t =>
    {
        float sum = 0;
        foreach (var (ratio, gain, decay) in parts)
            if (pitch * ratio < 18000) sum += gain * Exp(-t / decay) * Sin(Tau * pitch * ratio * t);
        return sum * Min(1, t * 1500) * Min(1, (seconds - t) * 50);
    });

    /// <summary>A string: a burst of noise goes round a loop as long as one period, and softens with each turn.</summary>
    public static float[] Pluck(float pitch, float seconds, float brightness = 0.5f, int seed = 1)
    {
        float period = Rate / pitch - 0.5f;
        int length = (int)(period - 0.1f);
        float fraction = period - length, tuning = (1 - fraction) / (1 + fraction);
        var loop = Noise((length + 1f) / Rate, seed).Low(1500 + brightness * 9000)[..length];
        float mean = loop.Average(), peak = loop.Max(sample => Abs(sample - mean));
        for (int i = 0; i < length; i++) loop[i] = (loop[i] - mean) / peak;

        float keep = Pow(0.001f, 1 / (pitch * Min(4, 900 / pitch + 1)));
        float last = 0, lastSoft = 0, tuned = 0;
        var sound = new float[(int)(seconds * Rate)];
        for (int i = 0, at = 0; i < sound.Length; i++, at = (at + 1) % length)
        {
            sound[i] = loop[at];
            float soft = (sound[i] + last) * 0.5f * keep;
            last = sound[i];
            tuned = tuning * (soft - tuned) + lastSoft; // delays by the missing part of a sample
            lastSoft = soft;
            loop[at] = tuned;
        }
        return sound.Times(t => Min(1, (seconds - t) * 30));
    }

    /// <summary>Two reeds that are not quite in tune with each other.</summary>
    public static float[] Accordion(float pitch, float seconds) =>
        Mix(Overtones(Always(pitch * 0.998f), seconds, 10, 1.1f), Overtones(Always(pitch * 1.003f), seconds, 10, 1.3f))
            .Times(t => 0.3f * Min(1, t * 30) * Min(1, (seconds - t) * 22));

    /// <summary>A bow that takes a moment to catch the string, and a finger that trembles on long notes.</summary>
    public static float[] Violin(float pitch, float seconds) =>
        Overtones(t => pitch * (1 + 0.006f * Min(1, t * 2.5f) * Sin(Tau * 5.6f * t)), seconds, 12, 1.25f)
            .Times(t => 0.5f * Min(1, t * 14) * Min(1, (seconds - t) * 14));

    /// <summary>As dance music has it: a buzz that closes like a mouth.</summary>
    public static float[] Synthesizer(float pitch, float seconds)
    {
        var buzz = Overtones(Always(pitch), seconds, 24, 1);
        return Mix(buzz.Low(500), buzz.Band(t => 400 + 2200 * Exp(-t * 12), 2).Times(1.2f))
            .Times(t => 0.5f * Min(1, t * 200) * Min(1, (seconds - t) * 60) * Exp(-t * 3));
    }

    /// <summary>A handful of small bells, shaken once.</summary>
    public static float[] SleighBells(float seconds, int seed) => Repeat(7, i =>
        Struck(2700 + 2600 * Chance(seed * 7 + i), seconds, (1, 0.3f, 0.07f), (1.52f, 0.14f, 0.04f)).At(0.012f * Chance(seed + 31 * i)));

    /// <param name="dullness">How fast they grow softer: 1 is as sharp as a saw.</param>
    static float[] Overtones(Curve pitch, float seconds, int count, float dullness)
    {
        float phase = 0;
        return Make(seconds, t =>
        {
            phase = (phase + pitch(t) / Rate) % 1;
            float sum = 0;
            for (int i = 1; i <= count && i * pitch(t) < 9000; i++) sum += Sin(Tau * i * phase) / Pow(i, dullness);
            return sum;
        });
    }

    public static float[] Whistle(float pitch, float seconds) => Whistle(Always(pitch), seconds);

    public static float[] Whistle(Curve pitch, float seconds)
    {
        Curve trembling = t => pitch(t) * (1 + 0.008f * Min(1, t * 4) * Sin(Tau * 5.5f * t));
        return Mix(Tone(seconds, trembling).Times(0.8f), Tone(seconds, t => 2 * trembling(t)).Times(0.06f),
            Noise(seconds, 3).Band(pitch, 12).Times(0.5f))
            .Times(t => Min(1, t * 25) * Min(1, (seconds - t) * 18));
    }

    /// <summary>
    /// A throat of a person or an animal: pulses at a moving pitch, coloured by the vowel's resonances, with some breath.
    /// </summary>
    /// <param name="open">The lower resonance: 300 is a closed mouth, 1000 an open one.</param>
    /// <param name="front">The upper one: 800 is "o", 2500 "i".</param>
    public static float[] Throat(float seconds, Curve pitch, Curve open, Curve front, float size = 2900, float breath = 0.05f,
        float rough = 0, int seed = 1)
    {
        var random = new Random(seed);
        float phase = 0, jitter = 1, last = 0;
        var source = Make(seconds, t =>
        {
            phase += pitch(t) * jitter / Rate;
            if (phase >= 1)
            {
                phase--;
                jitter = 1 + rough * (random.NextSingle() - 0.5f);
            }
            float pulse = phase < 0.5f ? 0.5f - 0.5f * Cos(Tau * phase) : phase < 0.62f ? Cos(PI * (phase - 0.5f) / 0.24f) : 0;
            float sample = pulse - 0.33f + breath * (random.NextSingle() * 2 - 1), brighter = sample - 0.95f * last;
            last = sample;
            return brighter;
        });
        return Mix(source.Band(open, 7).Times(4), source.Band(front, 10).Times(3), source.Band(size, 10).Times(1.5f));
    }
}
