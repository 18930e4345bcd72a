namespace Pao.Tools.Sounds;

/// <summary>
/// Gives a spoken voice other lengths and another melody. It takes the voice apart into single swings and lays them out anew (PSOLA).
/// </summary>
/// <param name="melody">Of the voice, in Hz; see <see cref="Utterance.Melody"/>.</param>
sealed class Retuning(float[] voice, float[] melody)
{
    const int PointLength = SpeechModel.Frame / SpeechModel.PointsPerFrame;

    /// <summary>In samples: where nothing swings.</summary>
    const int VoicelessStep = 120;

    readonly List<(int At, int Length, bool IsVoiced)> swings = FindSwings(voice, melody);

    /// <param name="source">Which moment of the voice is to be heard at one of the result. Moments are in samples.</param>
    /// <param name="hertz">How high it is to be there.</param>
    public float[] Sing(int length, Func<float, float> source, Func<float, float> hertz)
    {
        var sung = new float[length];
        int turn = 0;
        for (float at = 0; at < length;)
        {
            int nearest = Nearest(source(at));
            // The same swing again and again would buzz.
            int other = Math.Clamp(nearest + turn++ % 3 - 1, 0, swings.Count - 1);
            var swing = swings[nearest].IsVoiced && swings[other].IsVoiced ? swings[other] : swings[nearest];
            float step = swing.IsVoiced ? SpeechModel.Rate / hertz(at) : swing.Length;
            Lay(sung, (int)at, swing.At, swing.Length, step / swing.Length);
            at += step;
        }
        return sung;
    }

    void Lay(float[] sung, int at, int from, int reach, float gain)
    {
        for (int i = Math.Max(-reach, Math.Max(-at, -from)); i < reach && at + i < sung.Length && from + i < voice.Length; i++)
            sung[at + i] += voice[from + i] * gain * (0.5f + 0.5f * MathF.Cos(MathF.PI * i / reach));
    }

    int Nearest(float moment)
    {
        int next = swings.FindIndex(swing => swing.At >= moment);
        if (next <= 0) return next < 0 ? swings.Count - 1 : 0;
        return moment - swings[next - 1].At < swings[next].At - moment ? next - 1 : next;
    }

    static List<(int, int, bool)> FindSwings(float[] voice, float[] melody)
    {
        List<(int, int, bool)> swings = [];
        bool wasVoiced = false;
        for (int at = 0; at < voice.Length;)
        {
            float hertz = melody[Math.Min(at / PointLength, melody.Length - 1)];
            bool isVoiced = Speech.IsVoiced(hertz);
            int length = isVoiced ? (int)(SpeechModel.Rate / hertz) : VoicelessStep;
            if (isVoiced && !wasVoiced) at = Highest(voice, at, at + length);
            swings.Add((at, length, isVoiced));
            at = isVoiced ? MostAlike(voice, at, length) : at + length;
            wasVoiced = isVoiced;
        }
        return swings;
    }

    static int Highest(float[] voice, int from, int to) => Enumerable.Range(from, Math.Max(1, Math.Min(to, voice.Length) - from))
        .MaxBy(i => voice[i]);

    /// <summary>Where the next swing looks most like the last one.</summary>
    static int MostAlike(float[] voice, int at, int length)
    {
        int reach = length / 2;
        return Enumerable.Range(at + length * 4 / 5, length * 2 / 5 + 1).MaxBy(next =>
        {
            float product = 0, energy = 1e-6f;
            for (int i = -reach; i <= reach && next + i < voice.Length; i++)
            {
                if (at + i < 0) continue;
                product += voice[at + i] * voice[next + i];
                energy += voice[next + i] * voice[next + i];
            }
            return product / MathF.Sqrt(energy);
        });
    }
}
