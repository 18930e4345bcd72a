using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Pao.Engine;

/// <summary>
/// Preferences on disk: one file with all small values and the names of the large texts' files.
/// A text's file is named after its content, so it never changes once written, and damage shows.
/// </summary>
sealed class PreferenceFiles(string folder)
{
    const string TextEnding = ".txt";

    readonly string valuesFile = Path.Combine(folder, "values.json");

    /// <summary>
    /// A damaged file goes aside together with the large texts that only it could name. A single entry that can't be used goes aside alone.
    /// </summary>
    public Dictionary<string, object> Load()
    {
        if (!File.Exists(valuesFile)) return [];
        try
        {
            // As a text, so that a damaged letter costs no more than itself.
            var sections = JsonSerializer.Deserialize(File.ReadAllText(valuesFile), PreferenceFormat.Default.Sections)
                ?? throw new JsonException("It is empty");
            var values = new Dictionary<string, object>();
            var unusable = new List<string>();
            foreach (var (section, entries) in sections)
                foreach (var (key, entry) in entries ?? [])
                    if (Parse(section, entry) is { } value) values[key] = value;
                    else unusable.Add($"{section}: {JsonSerializer.Serialize(key)}: {entry.GetRawText()}");
            if (unusable.Count > 0) SetAside(unusable, values);
            return values;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"Preferences could not be read and were set aside as {SafeFile.SetAside(folder)}");
            return [];
        }
    }

    public void Save(IEnumerable<KeyValuePair<string, object>> values)
    {
        Directory.CreateDirectory(folder);
        var content = new PreferenceContent();
        foreach (var (key, value) in values)
            switch (value)
            {
                case int number: content.Ints[key] = number; break;
                case float number: content.Floats[key] = number; break;
                case string text: content.Texts[key] = text; break;
                case LargeText large: content.LargeTexts[key] = large.File ??= Write(large.Text!); break;
            }
        SafeFile.Write(valuesFile, JsonSerializer.SerializeToUtf8Bytes(content, PreferenceFormat.Default.PreferenceContent));
        DeleteAllBut(content.LargeTexts.Values.ToHashSet());
    }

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

    void SetAside(List<string> unusable, Dictionary<string, object> usable)
    {
        var aside = SafeFile.NameAside(valuesFile);
        try
        {
            File.WriteAllLines(aside, unusable);
            Save(usable);
            Log.Error($"Some preferences could not be used and were set aside as {aside}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // On a full disk, say. All others are good, and this is tried again at the next start.
            Log.Error(e, "Some preferences could not be used, nor set aside");
        }
    }

    /// <summary>The text, or null when its file is missing or damaged.</summary>
    public string? Read(LargeText large)
    {
        if (large.Text != null || large.File == null) return large.Text;
        var path = Path.Combine(folder, large.File);
        try
        {
            var bytes = File.ReadAllBytes(path);
            if (NameFor(bytes) == large.File) return large.Text = Encoding.UTF8.GetString(bytes);
            Log.Error($"A saved text is damaged and was set aside as {SafeFile.SetAside(path)}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"A saved text could not be read: {path}");
        }
        return null;
    }

    string Write(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        var name = NameFor(bytes);
        SafeFile.Write(Path.Combine(folder, name), bytes);
        return name;
    }

    void DeleteAllBut(HashSet<string> used)
    {
        foreach (var path in Directory.EnumerateFiles(folder))
            if (Path.GetExtension(path) is TextEnding or SafeFile.UnfinishedEnding && !used.Contains(Path.GetFileName(path)))
                File.Delete(path);
    }

    static bool IsNameOfText(string file) => file.EndsWith(TextEnding) && file == Path.GetFileName(file);

    static string NameFor(byte[] content) => Convert.ToHexString(SHA256.HashData(content).AsSpan(0, 16)) + TextEnding;
}
