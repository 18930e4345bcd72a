namespace Pao.Tools.Sounds;

/// <summary>Hears whether a finished song is in tune.</summary>
static class Tuning
{
    /// <summary>In semitones: what nobody minds.</summary>
    public const float Tolerance = 0.25f;

    /// <summary>How far each note is from where it should be, in semitones, measured in its middle.</summary>
    public static IEnumerable<float> Errors(Song song, float[] samples, int rate) =>
        from line in song.Lines
        from i in Enumerable.Range(0, line.Notes.Length)
        let note = line.Notes[i]
        let start = song.Seconds(line.Start + line.Notes[..i].Sum(before => before.Beats)) + song.Seconds(note.Beats) * 0.3f
        let middle = samples.AsMemory((int)(start * rate), (int)(song.Seconds(note.Beats) * 0.4f * rate))
        select 12 * MathF.Log2(Pitch(middle.Span, rate, note.Hertz) / note.Hertz);

    /// <summary>The pitch near the expected one at which the sound repeats itself best.</summary>
    static float Pitch(ReadOnlySpan<float> sound, int rate, float expected)
    {
        int shortest = (int)(rate / expected / 1.25f), longest = (int)(rate / expected * 1.25f);
        var likeness = new float[longest + 2];
        for (int lag = shortest - 1; lag <= longest + 1; lag++) likeness[lag] = Likeness(sound, lag);
        int best = shortest;
        for (int lag = shortest; lag <= longest; lag++) if (likeness[lag] > likeness[best]) best = lag;
        float before = likeness[best - 1], after = likeness[best + 1];
        return rate / (best + (before - after) / (2 * (before - 2 * likeness[best] + after)));
    }

    static float Likeness(ReadOnlySpan<float> sound, int lag)
    {
        float product = 0, energy = 1e-9f;
        for (int i = lag; i < sound.Length; i++)
        {
            product += sound[i] * sound[i - lag];
            energy += sound[i] * sound[i] + sound[i - lag] * sound[i - lag];
        }
        return 2 * product / energy;
    }
}
