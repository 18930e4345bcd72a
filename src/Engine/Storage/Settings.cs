using System.Text.Json;

namespace Pao.Engine;

/// <summary>
/// Addresses and keys of outside services, and whether this is a developer's app. They come from the environment (PAO_MEDIA_KEY) or from
/// settings.json in the data folder ("media_key"), and their values never reach the log.
/// </summary>
public static class Settings
{
    static Dictionary<string, string?>? file;

    /// <summary>The setting's text, or null where nobody has set it.</summary>
    public static string? Get(string name) =>
        Environment.GetEnvironmentVariable("PAO_" + name.ToUpperInvariant())
        ?? ((file ??= Load()).GetValueOrDefault(name));

    internal static void Forget() => file = null;

    static Dictionary<string, string?> Load()
    {
        var path = DataFolder.File("settings.json");
        if (!File.Exists(path)) return [];
        try
        {
            var settings = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(File.ReadAllText(path)) ?? [];
            return settings.ToDictionary(setting => setting.Key, setting => TextOf(setting.Key, setting.Value));
        }
        catch (JsonException e)
        {
            // The exception's own message may quote the file.
            Log.Error($"{path} is not valid JSON: look at line {e.LineNumber + 1}. Its settings are ignored.");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, $"{path} could not be read");
        }
        return [];
    }

    static string? TextOf(string name, JsonElement value)
    {
        try
        {
            return value.ToString();
        }
        catch (InvalidOperationException)
        {
            Log.Error($"The setting {name} is no text that anybody could read, and is ignored.");
            return null;
        }
    }
}
