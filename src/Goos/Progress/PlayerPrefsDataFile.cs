using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>
/// What each child of a family has won. The preferences hold it for the child who plays; for the others it waits in a file each.
/// </summary>
public static class PlayerPrefsDataFile
{
    public const int saveSlotCount = 3;

    const string mountName = "Vomsa-Save", fileNameBase = "PlayerPrefs-", Chosen = "SaveSlot", Passed = "_passed";

    /// <summary>The child who plays. If its turn can't come safely, the one before plays on and nothing changes.</summary>
    public static int SaveSlot
    {
        get => Preferences.GetInt(Chosen);
        set
        {
            if (value is < 0 or >= saveSlotCount) Log.Info($"Invalid save slot value: {value}");
            else if (value == SaveSlot) Log.Info($"Skipped save file loading. Slot {value} is already loaded.");
            else if (!Preferences.BelongToAnother) Switch(value);
        }
    }

    /// <summary>How its file is called. On a desktop the mount is a folder.</summary>
    public static string FullFilePath(int slot) => $"{mountName}:/{fileNameBase}{slot + 1:00}";

    /// <returns>What a child has won; empty if it has never played.</returns>
    public static string Load(int slot)
    {
        if (slot == SaveSlot) return ValuesToJson();
        if (slot is < 0 or >= saveSlotCount)
        {
            Log.Info($"Failed read save data from disk. Invalid save slot value: {slot}");
            return "";
        }
        Log.Info($"Reading save slot id: {slot}");
        string json = File.Exists(FileOf(slot)) ? File.ReadAllText(FileOf(slot)) : "";
        Log.Info(json == "" ? "Failed to read save data from disk" : $"Read {json.Length} utf8 characters from disk");
        return json;
    }

    /// <returns>Of all levels; -1 for a child who has never played.</returns>
    public static float SaveCompletionPercentage(string json) => json == "" || ParseJson(json) is not { } values ? -1
        : 100f * values.Count(value => value is { Key: var key, Value: 1 } && key.EndsWith(Passed, StringComparison.Ordinal)
            && GetLevelNumberFromLevelName(key[..^Passed.Length]) is not ("" or Intro)) / LevelNames.Keys.Sum(GetPlayableLevelCount);

    /// <summary>The child who plays begins anew.</summary>
    public static void DeleteSaveSlot() => DataStorage.ClearGameData();

    static string FileOf(int slot) => DataFolder.File(FullFilePath(slot).Replace(":", "", StringComparison.Ordinal));

    static void Switch(int slot)
    {
        Log.Info($"Switching save slot {SaveSlot} -> {slot}");
        try
        {
            string json = Load(slot);
            if (ParseJson(json) is not { } values)
            {
                Log.Warning($"What this child has won can't be read, and is kept as {SafeFile.SetAside(FileOf(slot))}");
                if (!File.Exists(SafeFile.EarlierOf(FileOf(slot)))) return;
                File.Move(SafeFile.EarlierOf(FileOf(slot)), FileOf(slot));
                Switch(slot);
                return;
            }
            SafeFile.MakeFolder(DataFolder.File(mountName));
            SafeFile.Write(FileOf(SaveSlot), Encoding.UTF8.GetBytes(ValuesToJson()), keepsEarlier: true);
            Preferences.Change([.. DataStorage.Keys.Select(key => KeyValuePair.Create(key, values.GetValueOrDefault(key))),
                new(Chosen, slot)]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(e, "What a child has won can't be kept, so it plays on");
        }
    }

    /// <summary>Fractions keep their point, and so their type: 40 seconds are 40.0. A damaged one counts as none.</summary>
    static string ValuesToJson() => new JsonObject(
        from key in DataStorage.Keys
        let value = Preferences.Get(key)
        where value is int or string or (> -1e9f and < 1e9f)
        select KeyValuePair.Create(key, (JsonNode?)(value is float fraction ? (decimal)fraction + 0.0m : JsonValue.Create(value))))
        .ToJsonString();

    /// <returns>Null if it is damaged.</returns>
    static Dictionary<string, object?>? ParseJson(string json)
    {
        try
        {
            return json == "" ? [] : JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)?.ToDictionary(
                value => value.Key, value => value.Value.ValueKind switch
                {
                    JsonValueKind.String => value.Value.GetString(),
                    JsonValueKind.Number when value.Value.TryGetInt32(out int whole) => whole,
                    JsonValueKind.Number => value.Value.GetSingle(),
                    _ => (object?)null,
                });
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
