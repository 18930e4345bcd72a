namespace Pao.Games.Letters;

/// <summary>Speaks letters, words and rhymes, one at a time. The lines stand in voices/voices.txt.</summary>
[Requires(typeof(AudioSource))]
public sealed class LetterPronouncer : Component
{
    /// <summary>Who takes turns in asking for a letter.</summary>
    static readonly string[] variants = ["irmo", "orvik"];

    /// <summary>Holds the sound files.</summary>
    public string folder = "";

    readonly Dictionary<string, Clip> phrases = [];

    AudioSource Audio => field ??= Need<AudioSource>();

    /// <summary>"Skriv… A!"</summary>
    public void SpellIntro(Letter letter) => Speak(GetSpellingFor(letter.Code, Chance.Pick(variants)));

    /// <summary>Returns how many seconds it takes.</summary>
    public float SpellWord(Letter letter) => Speak(Combine($"{letter.Code}_word"));

    /// <inheritdoc cref="SpellWord"/>
    public float Recite(Letter letter) => Speak(Combine($"{letter.Code}_poem"));

    public void BeQuiet() => Audio.Stop();

    /// <summary>Asks for a letter in one of the voices. It is joined only once.</summary>
    public Clip? GetSpellingFor(string letter, string variant)
    {
        if (phrases.TryGetValue($"{letter}-{variant}", out Clip? known)) return known;
        Clip? phrase = Combine($"write_intro_{variant}", $"{letter}_single_{variant}");
        return phrase is null ? null : phrases[$"{letter}-{variant}"] = phrase;
    }

    /// <summary>One clip of several that follow each other. Lines that nobody has spoken yet are left out.</summary>
    Clip? Combine(params string[] names)
    {
        Clip[] clips = [.. names.Select(name => System.IO.Path.Combine(folder, name + ".ogg")).Where(File.Exists).Select(Clip.Load)];
        if (clips.Length < 2) return clips.FirstOrDefault();
        var samples = new float[clips.Sum(clip => clip.Frames * clip.Channels)];
        int at = 0;
        foreach (Clip clip in clips)
        {
            clip.Read(0, samples.AsSpan(at, clip.Frames * clip.Channels));
            at += clip.Frames * clip.Channels;
        }
        return Clip.FromSamples(samples, clips[0].Channels, clips[0].Rate, string.Join(" + ", names));
    }

    float Speak(Clip? line)
    {
        Audio.Stop();
        if (line is null) return 0;
        Audio.Clip = line;
        Audio.Play();
        return line.Length;
    }
}
