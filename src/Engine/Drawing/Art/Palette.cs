using System.Text.RegularExpressions;

namespace Pao.Engine;

/// <summary>Repaints drawings for another time of day or year: swaps each day colour for the one in a column of palette.txt.</summary>
static partial class Palette
{
    public const string Day = "day";

    static readonly Lazy<Dictionary<string, Dictionary<string, string>>> columns = new(() => Read(ArtFiles.Colours));

    public static IEnumerable<string> Names => columns.Value.Keys;

    /// <summary>The colours that a drawing may use.</summary>
    public static IEnumerable<string> Colours => columns.Value[Day].Keys;

    [GeneratedRegex("#[0-9a-fA-F]{6}\\b")]
    public static partial Regex Colour { get; }

    public static string Apply(string name, string svg)
    {
        if (name == Day) return svg;
        if (columns.Value.TryGetValue(name, out Dictionary<string, string>? colours))
            return Colour.Replace(svg, colour => colours.GetValueOrDefault(colour.Value, colour.Value));

        Log.Error($"There is no palette '{name}', only {string.Join(", ", Names)}");
        return svg;
    }

    /// <summary>For each column, its colours by their day colour.</summary>
    static Dictionary<string, Dictionary<string, string>> Read(string file)
    {
        string[][] rows = [.. File.ReadLines(file).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        string[] names = rows[0];
        int day = Array.IndexOf(names, Day);
        return Enumerable.Range(day, names.Length - day).ToDictionary(
            column => names[column],
            column => rows.Skip(1).ToDictionary(row => row[day], row => row[column], StringComparer.OrdinalIgnoreCase));
    }
}
