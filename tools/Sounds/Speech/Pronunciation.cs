using System.Text.RegularExpressions;

namespace Pao.Tools.Sounds;

/// <summary>How the words of the app are said: words.txt holds each of their forms.</summary>
static partial class Pronunciation
{
    static readonly ILookup<string, string> words =
        TextTable.Read(Path.Combine(SourceFiles.Root, "tools/Sounds/Speech/words.txt"), '=').ToLookup(pair => pair[0], pair => pair[1]);

    /// <summary>The phonemes of a text. Its punctuation stays, since it carries the melody.</summary>
    public static string Of(string text) => Word().Replace(text, word => words[word.Value.ToLowerInvariant()].First());

    /// <summary>
    /// A full stop is left out: the model would add a syllable. A word that stands alone is stressed, even "ett" or "jag".
    /// </summary>
    public static IEnumerable<string> Sentences(string phonemes) =>
        SentenceEnd().Split(phonemes).Select(sentence => BeforeVowelOfLoneUnstressedWord().Replace(sentence.TrimEnd('.'), "$0'"));

    /// <summary>Names what the list does not tell, or tells in two ways. Each fault is one line.</summary>
    public static IEnumerable<string> FindFaults(IEnumerable<string> texts)
    {
        var unknown = from text in texts
                      from word in Word().Matches(text)
                      group text by word.Value.ToLowerInvariant() into uses
                      where !words.Contains(uses.Key)
                      select $"{uses.Key} = ?   in \"{string.Join("\", \"", uses.Distinct())}\"";
        var doubtful = from word in words
                       where word.Distinct().Count() > 1
                       select $"{word.Key} is written as {string.Join(" and as ", word.Distinct())}";
        var unreadable = from word in words
                         from phonemes in word
                         where !Phonemes.CanRead(phonemes)
                         select $"{word.Key} = {phonemes} has a sign that is no phoneme";
        return [.. unknown, .. doubtful, .. unreadable];
    }

    [GeneratedRegex("(?<=[.!?]) ")]
    private static partial Regex SentenceEnd();

    [GeneratedRegex("^(?=[^' ]+$)[^aeiouyøæœɑɔɛɪɵʉʊʏ]*(?=[aeiouyøæœɑɔɛɪɵʉʊʏ])")]
    private static partial Regex BeforeVowelOfLoneUnstressedWord();

    [GeneratedRegex(@"[^\s,.!?]+")]
    private static partial Regex Word();
}
