namespace Pao.Tools.Sounds;

/// <param name="Token">Its number in the model.</param>
/// <param name="Longer">How many times longer it lasts than the model would make it.</param>
/// <param name="IsStress">A mark before a vowel.</param>
/// <param name="IsLong">A mark after a vowel.</param>
record struct Phoneme(long Token, float Longer, bool IsVowel, bool IsStress, bool IsLong);

/// <summary>Swedish sounds, as words.txt writes them, in the symbols that the model knows.</summary>
static class Phonemes
{
    /// <summary>
    /// What the model has no symbol for, or would say too short: the nearest symbols, and how many times longer they last.
    /// </summary>
    static readonly (string Sound, string Symbols, float Longer)[] swedish =
    [
        ("'", "ˈ", 1), ("ʉː", "uː", 1), ("yː", "y", 1.4f), ("uː", "ʊ", 1.5f), ("oː", "oː", 1), ("ɑː", "aː", 1), ("eː", "e", 1.4f),
        ("æː", "ɛː", 1), ("œː", "œː", 1), ("œ", "ɜ", 1), ("ɵ", "u", 1), ("ʊ", "o", 1), ("ɪ", "i", 1), ("ʏ", "y", 1),
        ("ɧ", "ʂ", 1), ("ɕ", "ʃ", 1), ("ɳ", "rn", 1),
    ];

    static readonly Dictionary<string, long> numbers = File.ReadLines(Path.Combine(SpeechModel.Folder, "symbols.txt"))
        .Select(line => line.Split(' ', 2)).ToDictionary(pair => pair[1], pair => long.Parse(pair[0]));

    public static bool CanRead(string phonemes) =>
        phonemes.All(sound => numbers.ContainsKey(sound.ToString()) || Array.Exists(swedish, s => s.Sound[0] == sound));

    public static Phoneme[] Read(string phonemes)
    {
        List<Phoneme> read = [];
        for (int at = 0; at < phonemes.Length;)
        {
            var (sound, symbols, length) = Array.Find(swedish, s => string.CompareOrdinal(phonemes, at, s.Sound, 0, s.Sound.Length) == 0);
            sound ??= symbols = phonemes[at].ToString();
            foreach (char symbol in symbols)
                read.Add(new Phoneme(numbers[symbol.ToString()], length == 0 ? 1 : length, "aeiouyæøœɑɔɛɪʊəɜ".Contains(symbol),
                    symbol is 'ˈ' or 'ˌ', symbol == 'ː'));
            at += sound.Length;
        }
        return [.. read];
    }
}
