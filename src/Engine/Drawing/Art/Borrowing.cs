using System.Text.RegularExpressions;

namespace Pao.Engine;

/// <summary>
/// Lets a drawing use what another one beside it defines: <c>&lt;use href="world.svg#hedge"/></c>. Of two definitions with the same id
/// its own counts, also for what was borrowed.
/// </summary>
static partial class Borrowing
{
    /// <summary>The drawing's text with all definitions of those that it borrows from.</summary>
    public static string Read(string path)
    {
        string text = File.ReadAllText(path);
        string[] lenders = [.. Lender.Matches(text).Select(match => match.Groups[1].Value).Where(file => file != "shared.svg").Distinct()];
        if (lenders.Length == 0) return text;

        var borrowed = lenders.SelectMany(file => Definitions.Matches(File.ReadAllText(Path.Combine(Path.GetDirectoryName(path)!, file))));
        foreach (string file in lenders) text = text.Replace(file + "#", "#");
        return text.Insert(Root.Match(text) is { Success: true } root ? root.Index + root.Length : 0, string.Concat(borrowed));
    }

    [GeneratedRegex("href=\"([\\w.-]+\\.svg)#")]
    private static partial Regex Lender { get; }

    [GeneratedRegex("<defs>.*?</defs>", RegexOptions.Singleline)]
    private static partial Regex Definitions { get; }

    [GeneratedRegex("<svg[^>]*>")]
    private static partial Regex Root { get; }
}
