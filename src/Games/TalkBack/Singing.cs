namespace Pao.Games.TalkBack;

/// <summary>
/// Makes a song of anything that was said: its syllables follow one another on the notes of a tune that every child knows.
/// </summary>
public static class Singing
{
    /// <summary>Seconds.</summary>
    public const float Beat = 0.42f;

    const float Syllable = 0.4f, Attack = 0.015f, Release = 0.06f;

    /// <summary>Quieter than this there was nothing.</summary>
    public const float Silence = 0.02f;

    /// <summary>Quieter than this part of the loudest it hasn't begun yet.</summary>
    const float Beginning = 0.1f;

    /// <summary>Semitones above the voice, and beats.</summary>
    static readonly (int Height, int Beats)[] tune =
    [
        (0, 1), (2, 1), (4, 1), (0, 1), (0, 1), (2, 1), (4, 1), (0, 1),
        (4, 1), (5, 1), (7, 2), (4, 1), (5, 1), (7, 2),
        (0, 1), (-5, 1), (0, 2), (0, 1), (-5, 1), (0, 2),
    ];

    /// <summary>Without the silence around it; empty if there was nothing else.</summary>
    public static float[] FindWords(Clip said)
    {
        var samples = new float[said.Frames];
        said.Read(0, samples);
        float loudest = 0;
        foreach (float sample in samples) loudest = MathF.Max(loudest, MathF.Abs(sample));
        if (loudest < Silence) return [];
        Predicate<float> isLoud = sample => MathF.Abs(sample) > Beginning * loudest;
        return samples[Array.FindIndex(samples, isLoud)..(Array.FindLastIndex(samples, isLoud) + 1)];
    }

    public static Clip Sing(float[] words, int rate)
    {
        int syllables = Math.Max(1, (int)MathF.Round(words.Length / (Syllable * rate)));
        var song = new float[(int)(tune.Sum(note => note.Beats) * Beat * rate) + 1];
        float beat = 0;
        foreach ((int i, (int height, int beats)) in tune.Index())
        {
            int from = (int)((long)words.Length * (i % syllables) / syllables);
            SingNote(words.AsSpan(from), song.AsSpan((int)(beat * Beat * rate)), height, beats * Beat, rate);
            beat += beats;
        }
        return Clip.FromSamples(song, rate: rate, name: "song");
    }

    static void SingNote(ReadOnlySpan<float> words, Span<float> song, int height, float seconds, int rate)
    {
        float step = MathF.Pow(2, height / 12f);
        int length = (int)MathF.Min(seconds * rate, (words.Length - 1) / step);
        for (int i = 0; i < length; i++)
        {
            float place = i * step, loudness = MathF.Min(1, MathF.Min(i / (Attack * rate), (length - i) / (Release * rate)));
            int sample = (int)place;
            song[i] = loudness * MathHelper.Lerp(words[sample], words[sample + 1], place - sample);
        }
    }
}
