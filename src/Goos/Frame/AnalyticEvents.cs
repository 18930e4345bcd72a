using Mox.Kaprio.Analytics;

namespace Pao.Goos;

/// <summary>Reports how a level ended.</summary>
public static class AnalyticEvents
{
    public static void LevelPassed(string level, float seconds, bool hasCrystal) => Analytics.Event("Rulpot_levelPassed",
        ("levelName", level), ("seasonName", GetSeasonName(level)), ("durationSeconds", seconds), ("crystalCollected", hasCrystal));

    public static void LevelAborted(string level, float seconds) => Analytics.Event("Rulpot_levelAborted",
        ("levelName", level), ("seasonName", GetSeasonName(level)), ("durationSeconds", seconds));

    /// <summary>Empty for worlds that have no season.</summary>
    static string GetSeasonName(string level) => GooWorld.Of(level)?.Season ?? "";
}
