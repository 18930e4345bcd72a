/*
 * Turns written parts into the samples of one looping tune. Tune splits the text into parts and
 * words and keeps a beat counter for each part; Play makes every note with the named instrument,
 * for which Hz supplies the pitch, and Lay adds it to the shared buffer. All parts start at beat 0
 * and must fill the same number of beats.
 */
using System.Text.RegularExpressions;
using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Music as text, one part per line: instrument, loudness, notes. "-" rests, ":2" lasts two beats (one, when left out),
/// "+" joins a chord, "|" is only for the eye: <c>marimba .5  C5 E5 G5:2 | - A4+C5:3</c>
/// A line that begins with "|" goes on with the part above.
/// </summary>
static class Music
{
    /// <summary>"C4", "F#5", "Bb3" → Hz.</summary>
    public static float Hz(string note)
    {
        // A letter's place in the string is its semitone above C: the spaces stand for the black
        // keys, so E is 4 and F is 5.
        int semitone = "C D EF G A B".IndexOf(note[0]) + note[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        // The last character alone, so octaves have one digit.
        int octave = note[^1] - '0';
        // Counts from A4 = 440 Hz. C5 gives (0 - 9) / 12 + 5 - 4 = 0.25 octaves, about 523 Hz.
        return 440 * Pow(2, (semitone - 9) / 12f + octave - 4);
    }

    /// <summary>What rings on past the end is laid over the beginning, so that the tune loops without a seam.</summary>
    public static float[] Tune(float beatsPerMinute, float beats, string parts)
    {
        float beat = 60 / beatsPerMinute;
        var tune = new float[(int)Round(beats * beat * Rate)];
        // Goes up with each note through all parts, so repeated notes get different noise, yet the
        // same text gives the same tune. An inserted note changes the seeds of those after it.
        int seed = 1;
        // Joins continued lines to their part before the split, as each remaining line starts
        // again at beat 0.
        string whole = Regex.Replace(parts, @"\n\s*\|", " |");
        foreach (string line in whole.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float gain = float.Parse(words[1]), at = 0;
            foreach (string word in words[2..])
            {
                if (word == "|") continue;
                string[] parted = word.Split(':');
                float length = parted.Length > 1 ? float.Parse(parted[1]) : 1;
                // A chord's notes share start and length, and the counter moves once: "A4+C5:3"
                // takes three beats, not six. A rest only moves it.
                if (parted[0] != "-")
                    foreach (string note in parted[0].Split('+')) Lay(Play(words[0], note, length * beat, seed++), at * beat, gain);
                at += length;
            }
            // The tolerance allows for rounded lengths such as 0.33.
            if (Abs(at - beats) > 0.01f) throw new FormatException($"'{line[..Math.Min(30, line.Length)]}...' has {at} beats, not {beats}");
        }
        return tune;

        void Lay(float[] sound, float seconds, float gain)
        {
            int start = (int)Round(seconds * Rate);
            // Wraps around: in a tune of 4 s, a bell of 2 s struck at 3.5 s sounds its last 1.5 s
            // over the beginning.
            for (int i = 0; i < sound.Length; i++) tune[(start + i) % tune.Length] += sound[i] * gain;
        }
    }

    /// <summary>
    /// Some instruments ignore the written length, as marimba and bell do, and others ring past it.
    /// Shaker, sleigh, embers and drum never read the note, so any word but "-" triggers them.
    /// </summary>
    static float[] Play(string instrument, string note, float seconds, int seed) => instrument switch
    {
        "pluck" => Pluck(Hz(note), seconds + 0.6f, 0.4f, seed),
        "marimba" => Marimba(Hz(note), 1),
        "bell" => Bell(Hz(note), 2),
        "whistle" => Whistle(Hz(note), seconds * 0.95f),
        "accordion" => Accordion(Hz(note), seconds * 0.94f),
        "violin" => Violin(Hz(note), seconds),
        "bass" => Pluck(Hz(note), seconds + 0.1f, 0.1f, seed).Low(500),
        "shaker" => Noise(0.09f, seed).Band(7000, 1).Times(t => Min(1, t * 80) * Exp(-t * 45)),
        "sleigh" => SleighBells(0.22f, seed),
        "synth" => Synthesizer(Hz(note), seconds * 0.9f),
        "pot" => Struck(Hz(note), 0.25f, (1, 0.7f, 0.06f), (2.7f, 0.35f, 0.04f), (4.9f, 0.2f, 0.02f)),
        "popcorn" => Mix(Marimba(Hz(note), 0.4f), Tone(0.07f, t => Hz(note) * (0.5f + 9 * t)).Times(Decay(0.02f)),
            Noise(0.03f, seed).Band(2600, 1).Times(Decay(0.007f))),
        "embers" => Repeat(3, i => Noise(0.03f, seed + i).Band(1200 + 2800 * Chance(seed + i), 2).Times(Decay(0.008f))
            .At(seconds * Chance(seed * 3 + i))),
        "cicadas" => Noise(seconds, seed).Band(Hz(note), 9).Times(t => (0.55f + 0.45f * Sin(2 * PI * 34 * t)) * Sin(PI * t / seconds)),
        "tuba" => Accordion(Hz(note), seconds * 0.8f).Low(420),
        "jaw-harp" => Pluck(Hz(note), seconds + 0.2f, 0.95f, seed).Band(Line((0, 600), (seconds, 2300)), 0.7f),
        "bicycle-bell" => Repeat(2, i => Bell(Hz(note) * 2, 0.5f).At(0.09f * i)),
        "drum" => Tone(0.25f, t => 55 + 160 * Exp(-t * 40)).Times(t => Exp(-t * 16)),
        _ => throw new FormatException("No instrument " + instrument),
    };
}
