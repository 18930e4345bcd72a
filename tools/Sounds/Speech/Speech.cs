using System.Runtime.InteropServices;

namespace Pao.Tools.Sounds;

/// <summary>Says Swedish phonemes in a character's voice.</summary>
static class Speech
{
    public const int Rate = SpeechModel.Rate;

    /// <summary>Between two sentences, in seconds: time to take the first one in.</summary>
    const float Pause = 0.25f;

    /// <summary>Share of the loudest moment's energy that nobody notices before a word.</summary>
    const float Quiet = 0.004f;

    /// <summary>
    /// Something like "Säg nu" stands before each sentence and is cut off again: the model says its first words badly.
    /// The p closes the lips. Without it hasty speakers leave no pause to cut in.
    /// </summary>
    const string Unheard = "s'ɛj n'ʉːp, ";

    /// <summary>How many times longer the comma behind them lasts: the p's puff must be over before the next sound begins.</summary>
    const float Rest = 2.5f;

    public static float[] Say(string character, string phonemes)
    {
        var who = Speaker.Named(character);
        List<float> said = [];
        // One by one: the model would hum through the pauses.
        foreach (string sentence in Pronunciation.Sentences(phonemes))
        {
            if (said.Count > 0) said.AddRange(new float[(int)(Pause * who.Size * Rate)]);
            said.AddRange(Say(who, Unheard, sentence));
        }
        return Finish([.. said], who);
    }

    /// <param name="unheard">Ends with a comma and a space.</param>
    public static float[] Say(Speaker who, string unheard, string phonemes) =>
        Trim(Speak(who, Join(unheard, phonemes)), Phonemes.Read(unheard).Length);

    /// <inheritdoc cref="Say(Speaker, string, string)"/>
    public static Phoneme[] Join(string unheard, string phonemes)
    {
        Phoneme[] sounds = Phonemes.Read(unheard + phonemes);
        sounds[Phonemes.Read(unheard).Length - 2].Longer = Rest;
        return sounds;
    }

    public static Utterance Speak(Speaker who, Phoneme[] sounds)
    {
        float[] style = SpeechModel.Style(who.Voices, sounds.Length);
        long[] tokens = [0, .. sounds.Select(sound => sound.Token), 0];
        float[] speed = [.. sounds.Select(sound => sound.Longer).Prepend(1).Append(1).Select(longer => who.Pace / who.Size / longer)];

        float[] melody = SpeechModel.Speak(tokens, style, speed, [1]).Melody;
        float middle = MathF.Exp(melody.Where(IsVoiced).Average(MathF.Log));
        float height = who.Pitch / who.Size / middle ?? 1;
        float[] pitch = [.. melody.Select(hertz => IsVoiced(hertz) ? height * MathF.Pow(hertz / middle, who.Liveliness - 1) : height)];
        return SpeechModel.Speak(tokens, style, speed, pitch);
    }

    public static bool IsVoiced(float hertz) => hertz > SpeechModel.Voiceless;

    /// <summary>Cuts the unheard words, and what the model mumbles before and after the others.</summary>
    static float[] Trim(Utterance said, int unheard)
    {
        int end = ((int)said.Lengths[..^1].Sum() + 2) * SpeechModel.Frame;
        float[] samples = said.Samples[FindStart(said, unheard + 1, pause: unheard - 1)..Math.Min(said.Samples.Length, end)];
        Fade(samples);
        return samples;
    }

    public static void Fade(float[] samples)
    {
        const int fadeIn = Rate / 100, fadeOut = Rate / 40;
        for (int i = 0; i < fadeIn; i++) samples[i] *= (float)i / fadeIn;
        for (int i = 0; i < fadeOut; i++) samples[^(i + 1)] *= (float)i / fadeOut;
    }

    /// <summary>It is quiet for a moment before the first sound that is to be heard: the last such frame.</summary>
    /// <param name="first">The token of the first sound.</param>
    /// <param name="pause">That of a pause before it. Earlier it may be quiet too, while lips are closed that have yet to open.</param>
    public static int FindStart(Utterance said, int first = 1, int? pause = null)
    {
        int from = pause is { } token ? Start(token) : Start(first) - SpeechModel.Early;
        float quiet = Enumerable.Range(0, said.Samples.Length / SpeechModel.Frame).Max(Loudness) * Quiet;
        return Enumerable.Range(from, Start(first) - from).Reverse().MinBy(frame => MathF.Max(quiet, Loudness(frame))) * SpeechModel.Frame;

        int Start(int token) => (int)said.Lengths[..token].Sum();

        // Hissing counts most: f and s may be as quiet as the pause before them.
        float Loudness(int frame) => Enumerable.Range(frame * SpeechModel.Frame, SpeechModel.Frame - 1)
            .Sum(i => MathF.Pow(said.Samples[i], 2) + 6 * MathF.Pow(said.Samples[i + 1] - said.Samples[i], 2));
    }

    /// <summary>Makes the throat smaller or bigger by playing faster or slower, and adds the effects.</summary>
    public static float[] Finish(float[] samples, Speaker who)
    {
        string raw = Path.GetTempFileName(), done = raw + ".raw";
        try
        {
            float peak = samples.Max(MathF.Abs);
            WavFile.Write(raw, [.. samples.Select(sample => sample / peak / 2)], Rate);
            Programs.Run("sox", ["-R", "-t", "wav", raw, "-t", "f32", done,
                .. $"speed {who.Size} rate {Rate} {who.Effects} norm -3".Split(' ', StringSplitOptions.RemoveEmptyEntries)]);
            return MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(done)).ToArray();
        }
        finally
        {
            File.Delete(raw);
            File.Delete(done);
        }
    }
}
