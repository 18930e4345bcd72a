using Mox.Kaprio.App;
using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>What the game remembers, for ever.</summary>
public static class DataStorage
{
    const string Last = "last_unlocked_level", Waiting = "passed_but_waiting", Developer = "DevMode",
        Grumlo = "last_grumlo_location";

    /// <summary>What a level's name is put into.</summary>
    const string Unlocked = "{0}_unlocked", Passed = "{0}_passed", Collectable = "{0}_collectable", RecordTime = "record_time_{0}";

    /// <summary>Every level is awake on the map. Nobody but developers has it.</summary>
    public static bool DevMode
    {
        get => !AppConfig.IsReleaseBuild && Preferences.GetInt(Developer) == 1;
        set => Preferences.SetInt(Developer, value ? 1 : 0);
    }

    /// <summary>How much of all that can be played has been passed.</summary>
    public static float CompletionPercentage => Level.Names.Average(level => IsLevelPassed(level) ? 100f : 0);

    public static bool IsLevelUnlocked(string level) => DevMode || Is(Unlocked, level);

    public static bool IsLevelPassed(string level) => Is(Passed, level);

    public static bool IsCollectableCollected(string level) => Is(Collectable, level);

    public static void UnlockLevel(string level) => Note(Unlocked, level);

    /// <summary>The first time, the map shows what it opens: see <see cref="GetLastLevelPassedButNotOnMap"/>.</summary>
    public static void PassLevel(string level)
    {
        if (!IsLevelPassed(level)) Preferences.SetString(Waiting, level);
        Note(Passed, level);
    }

    public static void CollectCollectable(string level) => Note(Collectable, level);

    /// <summary>Seconds; -1 before the first time.</summary>
    public static float GetRecordTime(string level) => Preferences.GetFloat(Key(RecordTime, level), -1);

    /// <returns>Whether it is the best so far.</returns>
    public static bool SetRecordTime(string level, float seconds)
    {
        bool isBest = GetRecordTime(level) is var record && (record < 0 || seconds < record);
        if (isBest) Preferences.SetFloat(Key(RecordTime, level), seconds);
        return isBest;
    }

    /// <summary>The one played last; empty before the first.</summary>
    public static string GetLastLoadedLevel() => Preferences.GetString(Last);

    public static void SetLastLoadedLevel(string level) => Preferences.SetString(Last, level);

    /// <summary>The one that has been passed, but hasn't opened the next ones on the map yet.</summary>
    public static string GetLastLevelPassedButNotOnMap() => Preferences.GetString(Waiting);

    public static void ClearLastLevelPassedButNotOnMap() => Preferences.SetString(Waiting, "");

    /// <summary>The level where he was met last; empty before.</summary>
    public static string GetLastGrumloLocation() => Preferences.GetString(Grumlo);

    public static void SetLastGrumloLocation(string level) => Preferences.SetString(Grumlo, level);

    /// <summary>For developers who want to see the end.</summary>
    public static void CompleteAllLevels()
    {
        foreach ((_, string level) in LevelNames.Values.SelectMany(levels => levels))
        {
            foreach (string kind in (string[])[Unlocked, Passed, Collectable]) Note(kind, level);
            Preferences.SetFloat(Key(RecordTime, level), 3661);
        }
    }

    /// <summary>Begins anew, and leaves alone what the rest of the app has kept.</summary>
    public static void ClearGameData()
    {
        foreach ((_, string level) in LevelNames.Values.SelectMany(levels => levels))
            foreach (string kind in (string[])[Unlocked, Passed, Collectable, RecordTime])
                Preferences.Delete(Key(kind, level));
        foreach (string key in (string[])[Last, Waiting, Developer, Grumlo]) Preferences.Delete(key);
    }

    static bool Is(string kind, string level) => Preferences.GetInt(Key(kind, level)) == 1;

    static void Note(string kind, string level) => Preferences.SetInt(Key(kind, level), 1);

    static string Key(string kind, string level) => string.Format(null, kind, level);
}
