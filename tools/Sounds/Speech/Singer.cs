using static System.MathF;

namespace Pao.Tools.Sounds;

/// <summary>
/// Sings a song in its character's voice: speaks it slowly, then brings each vowel to its note. Vowels begin on the beat, as with people.
/// </summary>
static class Singer
{
    const float Pace = 0.7f;

    /// <summary>In frames: the least that a vowel lasts before it is stretched.</summary>
    const float ShortestVowel = 5;

    /// <summary>Some vowels carry further than others: this evens them out.</summary>
    const string Evenness = "gain -9 compand 0.02,0.15 6:-60,-60,-40,-25,0,-20 ";

    /// <summary>How vowels begin and end tells their neighbours, so that much keeps its length. In samples.</summary>
    const float Edge = 2 * SpeechModel.Frame;

    /// <summary>To breathe in before the next line, and to glide to the next note. In samples.</summary>
    const float Breath = 0.2f * Speech.Rate, Glide = 0.06f * Speech.Rate;

    /// <summary>The voice dies away in the last word of a line, so it says one more, which is cut.</summary>
    const string OneMore = " la";

    public static float[] Sing(Song song)
    {
        var who = Speaker.Named(song.Character);
        float beat = song.Seconds(1) * who.Size * Speech.Rate;
        var sung = new float[(int)(song.Beats * beat) + Speech.Rate / 2];
        foreach (SungLine line in song.Lines)
        {
            var (voice, lead) = SingLine(line, who, beat);
            int start = (int)(line.Start * beat - lead);
            for (int i = 0; i < voice.Length && start + i < sung.Length; i++) sung[start + i] += voice[i];
        }
        return Speech.Finish(sung, who with { Effects = Evenness + who.Effects });
    }

    /// <summary>The samples, and how many of them come before the line's first beat.</summary>
    static (float[] Samples, float Lead) SingLine(SungLine line, Speaker who, float beat)
    {
        var (said, vowels, end) = Speak(line, who);
        int start = Speech.FindStart(said);
        float at = vowels[0].Start - start, lead = Math.Min(at, line.Start * beat);
        float late = at - lead; // a song can't begin before its beginning
        List<float> beats = [];
        List<(float From, float To)> times = [(start, 0)];
        for (int i = 0; i < vowels.Length; i++)
        {
            bool isLast = i == vowels.Length - 1;
            var (from, to) = vowels[i];
            // Consonants keep their length, if the note leaves room.
            float note = line.Notes[i].Beats * beat - (i == 0 ? late : 0), room = isLast ? note - Breath : note;
            float consonants = (isLast ? end : vowels[i + 1].Start) - to;
            float until = at + Math.Max(room - consonants, room / 2), edge = Math.Min(Edge, (to - from) / 3);
            times.AddRange([(from, at), (from + edge, at + edge), (to - edge, until - edge), (to, until)]);
            beats.Add(at);
            at += note;
        }
        times.Add((end, at - Breath));
        float[] voice = new Retuning(said.Samples, said.Melody).Sing((int)(at - Breath), Source, Pitch);
        Speech.Fade(voice);
        return (voice, lead);

        float Source(float moment)
        {
            int next = Math.Max(1, times.FindIndex(time => time.To > moment));
            var (before, after) = (times[next - 1], times[next]);
            return before.From + (after.From - before.From) * (moment - before.To) / (after.To - before.To);
        }

        float Pitch(float moment)
        {
            int note = Math.Max(0, beats.FindLastIndex(start => start - Glide < moment));
            float way = Math.Clamp((moment - beats[note] + Glide) / Glide, 0, 1), before = line.Notes[Math.Max(0, note - 1)].Hertz;
            float vibrato = 1 + 0.007f * Sin(Tau * 5.5f / who.Size * moment / Speech.Rate);
            return before * Pow(line.Notes[note].Hertz / before, way) * vibrato / who.Size;
        }
    }

    /// <summary>The spoken line, where its vowels begin and end, and where it ends.</summary>
    static (Utterance Said, (float Start, float End)[] Vowels, float End) Speak(SungLine line, Speaker who)
    {
        var sounds = Phonemes.Read(Pronunciation.Of(line.Text).TrimEnd('.', ',', '!', '?') + OneMore);
        int[] vowels = [.. Enumerable.Range(0, sounds.Length).Where(i => sounds[i].IsVowel).SkipLast(1)];
        if (vowels.Length != line.Notes.Length)
            throw new FormatException($"\"{line.Text}\" has {vowels.Length} syllables and {line.Notes.Length} notes");

        long[] tokens = [0, .. sounds.Select(sound => sound.Token), 0];
        float[] style = SpeechModel.Style(who.Voices, sounds.Length);
        float[] speed = [.. sounds.Select(sound => sound.Longer).Prepend(1).Append(1).Select(longer => Pace / longer)];
        long[] lengths = SpeechModel.Speak(tokens, style, speed, [1]).Lengths;
        foreach (int vowel in vowels) speed[vowel + 1] *= Math.Min(1, lengths[vowel + 1] / ShortestVowel);
        var said = SpeechModel.Speak(tokens, style, speed, [1]);

        return (said, [.. vowels.Select(vowel => (
            Start(vowel > 0 && sounds[vowel - 1].IsStress ? vowel - 1 : vowel),
            Start(sounds[vowel + 1].IsLong ? vowel + 2 : vowel + 1)))], Start(sounds.Length - OneMore.Length));

        float Start(int sound) => (said.Lengths[..(sound + 1)].Sum() - SpeechModel.Early) * SpeechModel.Frame;
    }
}
