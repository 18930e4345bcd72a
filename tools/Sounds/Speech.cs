/*
 * Turns written lines into Swedish speech with two outside programs. SpokenLine.FindAll collects
 * the lines; Say looks up the character, lets espeak-ng speak the corrected text into a temporary
 * file, has sox colour and polish it, and returns the samples. Phonemes sends text through the
 * same corrections, but returns what espeak-ng would say as signs instead of sound.
 */
using System.Text.RegularExpressions;

namespace Pao.Tools.Sounds;

/// <summary>A line of a file "voices.txt" in a folder of sounds: <c>file name | character | text</c>.</summary>
record SpokenLine(string Folder, string Name, string Character, string Text)
{
    public static IEnumerable<SpokenLine> FindAll(string root) =>
        from file in SourceFiles.Find(root, "voices.txt")
        from line in TextTable.Read(file, '|')
        select new SpokenLine(Path.GetDirectoryName(file)!, line[0], line[1], line[2]);
}

/// <summary>Speaks Swedish: a stand-in until people have recorded the lines.</summary>
static partial class Speech
{
    public const int Rate = 24000;

    /// <param name="Voice">A variant of the speech program's voice.</param>
    /// <param name="Melody">How far the pitch moves.</param>
    /// <param name="Size">Below 1: a bigger throat.</param>
    /// <param name="Effect">What the sound goes through before it is polished.</param>
    record Character(string Voice, int Pitch, int Speed, string Melody, float Size, string Effect = "");

    /// <summary>
    /// The keys are the names used in voices.txt, spelled exactly so: Say throws on a name that is
    /// missing here.
    /// </summary>
    static readonly Dictionary<string, Character> characters = new()
    {
        ["berättare"] = new("f2", 50, 140, "x-high", 0.92f),
        ["morfar"] = new("grandpa", 40, 130, "high", 0.96f),
        ["barn"] = new("f5", 55, 130, "x-high", 1),
        ["robot"] = new("klatt4", 30, 125, "low", 1),
        ["nuli"] = new("f5", 62, 130, "x-high", 1.03f),
        ["tirra"] = new("f3", 80, 150, "x-high", 0.98f),
        ["pytt"] = new("f4", 95, 145, "x-high", 1.12f),
        ["dovre"] = new("m7", 12, 105, "medium", 0.84f),
        ["eldur"] = new("m3", 70, 140, "x-high", 1),
        ["rassel"] = new("klatt4", 45, 125, "low", 1, "tremolo 38 35 flanger 1 1 0 60 0.4"),
        ["silke"] = new("f1", 72, 112, "high", 0.97f, "treble 4 highpass 160 reverb 35 60 70"),
        ["månen"] = new("f2", 82, 108, "x-high", 1.02f, "reverb 45 50 80"),
    };

    /// <summary>Equaliser, compressor and a small room; silence is cut from both ends.</summary>
    const string Polish = "highpass 90 equalizer 250 1q +2 equalizer 3200 1q -2 treble -3 6000 compand 0.01,0.15 6:-60,-50,-20,-12,0,-6"
        + " silence 1 0.01 0.3% reverse silence 1 0.01 0.3% reverse pad 0.02 0.25 reverb 12 50 30 gain -n gain -l 4 gain -1";

    /// <summary>
    /// Read once, when the first word is looked up. Keys must be in lower case, as Correct asks for
    /// them so, and a word listed twice makes ToDictionary throw.
    /// </summary>
    static readonly Lazy<Dictionary<string, string>> corrections = new(() =>
        TextTable.Read(Path.Combine(AppContext.BaseDirectory, "pronunciation.txt"), '=').ToDictionary(pair => pair[0], pair => pair[1]));

    public static float[] Say(SpokenLine line)
    {
        var who = characters[line.Character];
        string raw = Path.GetTempFileName(), polished = raw + ".raw";
        // The files are deleted even if a program fails; File.Delete accepts that the second may
        // not exist yet.
        try
        {
            Programs.Run("espeak-ng", "-v", "sv+" + who.Voice, "-p", $"{who.Pitch}", "-s", $"{who.Speed}", "-m", "-w", raw,
                $"<speak><prosody range=\"{who.Melody}\">{Correct(line.Text)}</prosody></speak>");
            // Speed changes pitch and length together: 0.84 sounds lower and lasts about 1.19
            // times as long. Most characters have no Effect, which leaves two spaces in a row, so
            // empty entries are removed lest sox get an empty argument.
            Programs.Run("sox", ["-R", "-t", "wav", raw, "-t", "f32", "-r", $"{Rate}", "-c", "1", polished, .. $"gain -9 speed {who.Size} {who.Effect} {Polish}".Split(' ', StringSplitOptions.RemoveEmptyEntries)]);
            byte[] bytes = File.ReadAllBytes(polished);
            // The file is bare 32-bit floats without a header, four bytes a sample: one second is
            // 96000 bytes and 24000 samples.
            var samples = new float[bytes.Length / sizeof(float)];
            Buffer.BlockCopy(bytes, 0, samples, 0, bytes.Length);
            return samples;
        }
        finally
        {
            File.Delete(raw);
            File.Delete(polished);
        }
    }

    public static string Phonemes(string text) =>
        Programs.Run("espeak-ng", "-v", "sv", "-q", "-x", Correct(text)).Trim().ReplaceLineEndings(" / ");

    /// <summary>
    /// Words found in the list become phonemes in [[ ]], which espeak-ng reads as sounds; others
    /// keep their spelling and capitals.
    /// </summary>
    static string Correct(string text) => Word().Replace(text,
        word => corrections.Value.TryGetValue(word.Value.ToLowerInvariant(), out var phonemes) ? $"[[{phonemes}]]" : word.Value);

    [GeneratedRegex(@"\p{L}+")]
    private static partial Regex Word();
}
