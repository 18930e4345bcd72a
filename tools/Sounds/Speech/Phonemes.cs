namespace Pao.Tools.Sounds;

/// <summary>Swedish sounds, as words.txt writes them, in the symbols that the model knows.</summary>
static class Phonemes
{
    /// <summary>What the model has no symbol for, or would say too short: the nearest symbols, and how many times longer they last.</summary>
    static readonly (string Sound, string Symbols, float Longer)[] swedish =
    [
        ("'", "ˈ", 1), ("ʉː", "uː", 1), ("yː", "y", 1.4f), ("uː", "ʊ", 1.5f), ("oː", "oː", 1), ("ɑː", "aː", 1), ("eː", "e", 1.4f),
        ("æː", "ɛː", 1), ("ɵ", "ʊ", 1), ("ʏ", "y", 1), ("ɧ", "ʂ", 1), ("ɕ", "ʃ", 1), ("ɳ", "rn", 1),
    ];

    static readonly Dictionary<string, long> numbers = File.ReadLines(Path.Combine(SpeechModel.Folder, "symbols.txt"))
        .Select(line => line.Split(' ', 2)).ToDictionary(pair => pair[1], pair => long.Parse(pair[0]));

    public static bool CanRead(string phonemes) => phonemes.All(sound => numbers.ContainsKey(sound.ToString()) || Array.Exists(swedish, s => s.Sound[0] == sound));

    /// <summary>The model's numbers for some phonemes, and how much longer each is to last.</summary>
    public static (long[] Tokens, float[] Longer) Read(string phonemes)
    {
        List<long> tokens = [];
        List<float> longer = [];
        for (int at = 0; at < phonemes.Length;)
        {
            var (sound, symbols, length) = Array.Find(swedish, s => string.CompareOrdinal(phonemes, at, s.Sound, 0, s.Sound.Length) == 0);
            sound ??= symbols = phonemes[at].ToString();
            foreach (char symbol in symbols)
            {
                tokens.Add(numbers.TryGetValue(symbol.ToString(), out long number) ? number : throw new FormatException($"'{symbol}' is no phoneme"));
                longer.Add(length == 0 ? 1 : length);
            }
            at += sound.Length;
        }
        return ([.. tokens], [.. longer]);
    }
}
