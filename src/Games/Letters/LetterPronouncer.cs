namespace Pao.Games.Letters;

/// <summary>Speaks letters, words and rhymes, one at a time. The lines stand in voices/voices.txt.</summary>
[Requires(typeof(AudioSource))]
public sealed class LetterPronouncer : Component
{
    /// <summary>Who takes turns in asking for a letter.</summary>
    static readonly string[] variants = ["irmo", "orvik"];

    /// <summary>Holds the sound files.</summary>
    public string folder = "";

    AudioSource voice = null!;
    Routine? speaking;

    /// <summary>"Skriv… A!"</summary>
    public void Spell(Letter letter)
    {
        string variant = Chance.Pick(variants);
        Speak($"write_intro_{variant}", $"{letter.Code}_single_{variant}");
    }

    public void SayName(Letter letter) => Speak($"{letter.Code}_single_{Chance.Pick(variants)}");

    /// <summary>Returns how many seconds it takes.</summary>
    public float SayWord(Letter letter) => Speak($"{letter.Code}_word");

    /// <inheritdoc cref="SayWord"/>
    public float Recite(Letter letter) => Speak($"{letter.Code}_poem");

    public void BeQuiet()
    {
        speaking?.Stop();
        voice.Stop();
    }

    float Speak(params string[] names)
    {
        BeQuiet();
        Clip[] clips = [.. names.Select(name => System.IO.Path.Combine(folder, name + ".ogg")).Where(File.Exists).Select(Clip.Load)];
        speaking = StartRoutine(new AudioQueue(clips).PlayQueue(voice));
        return clips.Sum(clip => clip.Length);
    }

    protected override void Awake() => voice = Need<AudioSource>();
}
