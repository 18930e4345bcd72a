using System.Text.Json;

namespace Pao.Engine;

/// <summary>What a saved file with small values says, as far as it can still be read.</summary>
sealed class SavedValues
{
    public SavedValues(string text)
    {
        try
        {
            foreach (var (section, entries) in ParseObject(text))
                if (entries.ValueKind == JsonValueKind.Object) Take(section, entries.GetRawText());
                else Unusable.Add($"{section}: {entries.GetRawText()}");
        }
        catch (JsonException)
        {
            IsDamaged = true;
            TakeLines(text);
        }
    }

    public Dictionary<string, object> Values { get; } = [];

    /// <summary>Entries that aren't what their section holds, or that a newer app wrote.</summary>
    public List<string> Unusable { get; } = [];

    public bool IsDamaged { get; }

    public static bool IsNameOfText(string file) => file.EndsWith(LargeText.Ending) && file == Path.GetFileName(file);

    /// <summary>
    /// Each section's start and end and each entry stand on a line of their own: damage costs no more than the lines it hit.
    /// </summary>
    void TakeLines(string text)
    {
        string section = "";
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries))
            if (line is ['"', .., '{']) section = line.Split('"')[1];
            else if (line.StartsWith('}')) section = "";
            else TryTake(section, $"{{{line.TrimEnd(',')}}}");
    }

    void TryTake(string section, string entries)
    {
        try
        {
            Take(section, entries);
        }
        catch (JsonException)
        {
            // This is the damage.
        }
    }

    void Take(string section, string entries)
    {
        foreach (var (key, entry) in ParseObject(entries))
            if (Parse(section, entry) is { } value) Values[key] = value;
            else Unusable.Add($"{section}: {JsonSerializer.Serialize(key)}: {entry.GetRawText()}");
    }

    static Dictionary<string, JsonElement> ParseObject(string text) =>
        JsonSerializer.Deserialize(text, PreferenceFormat.Default.Entries) ?? throw new JsonException("It is empty");

    /// <summary>Null when the entry isn't what its section holds.</summary>
    static object? Parse(string section, JsonElement entry)
    {
        PreferenceFormat format = PreferenceFormat.Default;
        try
        {
            return section switch
            {
                nameof(PreferenceContent.Ints) => entry.Deserialize(format.Int32),
                nameof(PreferenceContent.Floats) => entry.Deserialize(format.Single),
                nameof(PreferenceContent.Texts) => entry.Deserialize(format.String),
                nameof(PreferenceContent.LargeTexts) when entry.Deserialize(format.String) is { } file && IsNameOfText(file) =>
                    new LargeText(null, file),
                _ => null,
            };
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
