using Mox.Kaprio.Analytics;

namespace Pao.Goos;

/// <summary>Reports how a level ended.</summary>
public static class AnalyticEvents
{
    /// <summary>By the beginning of a level's name.</summary>
    static readonly (string Name, string Season)[] seasons =
        [("forest", "Summer"), ("autumn", "Autumn"), ("springwinter", "Winter"), ("beach", "Winter")];

    public static void LevelPassed(string level, float seconds, bool hasCrystal) => SendEvent("Rulpot_levelPassed",
        ("levelName", level), ("seasonName", GetSeasonName(level)), ("durationSeconds", seconds), ("crystalCollected", hasCrystal));

    public static void LevelAborted(string level, float seconds) => SendEvent("Rulpot_levelAborted",
        ("levelName", level), ("seasonName", GetSeasonName(level)), ("durationSeconds", seconds));

    /// <summary>Empty for worlds that have no season.</summary>
    public static string GetSeasonName(string level)
    {
        string season = Array.Find(seasons, s => level.StartsWith(s.Name, StringComparison.Ordinal)).Season ?? "";
        if (season == "") Log.Warning($"Failed to fetch season name from level name: {level}");
        return season;
    }

    public static void SendEvent(string name, params (string Key, object? Value)[] payload)
    {
        if (payload.Length == 0)
        {
            Log.Error("Analytic event needs to have some data in it!");
            return;
        }
        LogAnalyticInfo(payload, name);
        Analytics.Event(name, payload);
    }

    static void LogAnalyticInfo((string Key, object? Value)[] payload, string name) =>
        Log.Info($"<color=yellow>Analytics Info: </color>{name}\n \n"
            + string.Concat(payload.Select(entry => $"Parameter: {entry.Key}, value: {entry.Value}\n")));
}
