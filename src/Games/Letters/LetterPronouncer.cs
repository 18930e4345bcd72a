namespace Pao.Games.Letters;

/// <summary>Speaks letters, words and rhymes, one at a time. The lines stand in voices/voices.txt.</summary>
public sealed class LetterPronouncer : Component
{
    /// <summary>Who takes turns in asking for a letter.</summary>
    static readonly string[] SoundVoiceVariats = ["irmo", "orvik"];

    /// <summary>Holds the sound files.</summary>
    public string folder = "";

    readonly Dictionary<string, Clip> phrases = [];

    Clip? said;

    /// <summary>"Skriv… A!"</summary>
    public void SpellIntro(Letter letter) => Speak(GetSpellingFor(letter.Code, Chance.Pick(SoundVoiceVariats)));

    /// <summary>Returns how many seconds it takes.</summary>
    public float SpellWord(Letter letter) => Speak(Find($"{letter.Code}_word"));

    /// <inheritdoc cref="SpellWord"/>
    public float Recite(Letter letter) => Speak(Find($"{letter.Code}_poem"));

    public void BeQuiet() => AudioSources.instance.StopClip(said);

    /// <summary>Asks for a letter in one of the voices. It is joined only once.</summary>
    public Clip? GetSpellingFor(string letter, string variant)
    {
        if (phrases.TryGetValue($"{letter}-{variant}", out Clip? known)) return known;
        Clip? phrase = AudioSources.Combine(Find($"write_intro_{variant}"), Find($"{letter}_single_{variant}"));
        return phrase is null ? null : phrases[$"{letter}-{variant}"] = phrase;
    }

    /// <summary>Null for a line that nobody has spoken yet.</summary>
    Clip? Find(string name)
    {
        string file = System.IO.Path.Combine(folder, name + ".ogg");
        return File.Exists(file) ? Clip.Load(file) : null;
    }

    float Speak(Clip? line)
    {
        said = line;
        AudioSources.instance.PlayClip(line);
        return line?.Length ?? 0;
    }
}
