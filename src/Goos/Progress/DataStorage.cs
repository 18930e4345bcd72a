using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>What the game remembers, for ever.</summary>
public static class DataStorage
{
    const string Last = "last_unlocked_level", Waiting = "passed_but_waiting", Grumlo = "last_grumlo_location", Patched = "dec16_patched";

    /// <summary>Where <see cref="DevMode"/> is kept.</summary>
    public const string Developer = "DevMode";

    /// <summary>What a level's name is put into.</summary>
    const string Unlocked = "{0}_unlocked", Passed = "{0}_passed", Collectable = "{0}_collectable", RecordTime = "record_time_{0}",
        PuzzleFinished = "{0}_puzzle_finished", AnimationShown = "unlock_animation_shown_{0}";

    /// <summary>What the name of a family of levels is put into, such as the forest by day and by night.</summary>
    const string LastOfFamily = "last_{0}_level";

    static readonly string[] families = ["forest", "castle", "autumn"];

    /// <summary>Every level is awake on the map, until the game is entered anew.</summary>
    public static bool DevMode
    {
        get => Preferences.GetInt(Developer) == 1;
        set => Preferences.SetInt(Developer, value ? 1 : 0);
    }

    /// <summary>Whether <see cref="PatchConversionScript"/> has looked at what was kept.</summary>
    internal static bool IsPatched
    {
        get => Preferences.GetInt(Patched) == 1;
        set => Preferences.SetInt(Patched, value ? 1 : 0);
    }

    /// <summary>All that belongs to one child. What a developer or a grown-up has set doesn't.</summary>
    public static IEnumerable<string> Keys =>
    [
        Last, Waiting, Grumlo, Patched, .. families.Select(family => Key(LastOfFamily, family)),
        .. Scenes.SelectMany(_ => (string[])[Unlocked, Passed, Collectable, RecordTime, PuzzleFinished], (level, kind) => Key(kind, level)),
        .. LevelNames.Keys.Select(world => Key(AnimationShown, world.ToString())),
    ];

    static IEnumerable<string> Scenes => LevelNames.Values.SelectMany(levels => levels).Select(level => level.Scene);

    public static bool IsLevelUnlocked(string level) => DevMode || Is(Unlocked, level);

    public static bool IsLevelPassed(string level) => Is(Passed, level);

    public static bool IsCollectableCollected(string level) => Is(Collectable, level);

    /// <summary>Whether a world's picture puzzle was solved.</summary>
    public static bool IsPuzzleFinished(string level) => Is(PuzzleFinished, level);

    public static void UnlockLevel(string level) => Note(Unlocked, level);

    /// <summary>Opens whatever follows a passed level, also what was built later.</summary>
    public static void CheckFollowerUnlocks()
    {
        foreach (string follower in Level.Names.Where(IsLevelPassed).SelectMany(GetFollowingLevels))
            if (!Is(Unlocked, follower))
            {
                Log.Info($"{follower} unlocked as it should.");
                UnlockLevel(follower);
            }
    }

    /// <summary>The first time, the map shows what it opens: see <see cref="GetLastLevelPassedButNotOnMap"/>.</summary>
    public static void PassLevel(string level)
    {
        if (!IsLevelPassed(level)) SetLastLevelPassedButNotOnMap(level);
        Note(Passed, level);
        if (GetLevelNumberFromLevelName(level) == Puzzle) Note(PuzzleFinished, level);
    }

    /// <summary>What was open long ago has been passed since, and the map has nothing new to show.</summary>
    /// <returns>Whether it was open.</returns>
    internal static bool PassIfUnlocked(string level)
    {
        if (!Is(Unlocked, level)) return false;
        Note(Passed, level);
        return true;
    }

    /// <summary>A world's picture puzzle can be solved as if for the first time.</summary>
    public static void ClearPuzzleData(string puzzle)
    {
        foreach (string kind in (string[])[PuzzleFinished, Passed, RecordTime]) Preferences.Delete(Key(kind, puzzle));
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

    public static void SetLastLoadedLevel(string level)
    {
        Preferences.SetString(Last, level);
        foreach (string family in families)
            if (level.Contains(family, StringComparison.Ordinal))
                Preferences.SetString(Key(LastOfFamily, family), level);
    }

    /// <summary>The one of a world that was played last, if its family remembers one: else empty.</summary>
    public static string GetLastLoadedLevel(State world)
    {
        string[] remembered = [GetLastLoadedLevel(), .. families.Select(family => Preferences.GetString(Key(LastOfFamily, family)))];
        return Array.Find(remembered, level => GetWorldFromLevelName(level) == world) ?? "";
    }

    /// <summary>The one that has been passed, but hasn't opened the next ones on the map yet.</summary>
    public static string GetLastLevelPassedButNotOnMap() => Preferences.GetString(Waiting);

    public static void ClearLastLevelPassedButNotOnMap() => SetLastLevelPassedButNotOnMap("");

    /// <summary>Whether everybody has seen how a world woke up.</summary>
    public static bool IsUnlockAnimationShown(string world) => Is(AnimationShown, world);

    public static void SetUnlockAnimationShown(string world) => Note(AnimationShown, world);

    /// <summary>The level where he was met last; empty before.</summary>
    public static string GetLastGrumloLocation() => Preferences.GetString(Grumlo);

    public static void SetLastGrumloLocation(string level) => Preferences.SetString(Grumlo, level);

    /// <summary>How many levels of a world were passed. Neither its intro nor its puzzle counts.</summary>
    public static int LevelsPassed(State world) =>
        LevelNames[world].Count(level => level.Label is not (Intro or Puzzle) && IsLevelPassed(level.Scene));

    public static int CollectablesCollected(State world) => LevelNames[world].Count(level => IsCollectableCollected(level.Scene));

    /// <summary>For developers who want to see the end.</summary>
    public static void CompleteAllLevels()
    {
        foreach (string level in Scenes)
        {
            foreach (string kind in (string[])[Unlocked, Passed, Collectable]) Note(kind, level);
            Preferences.SetFloat(Key(RecordTime, level), 3661);
        }
    }

    /// <summary>Begins anew, and leaves alone what the rest of the app has kept.</summary>
    public static void ClearGameData()
    {
        foreach (string key in Keys) Preferences.Delete(key);
    }

    static void SetLastLevelPassedButNotOnMap(string level) => Preferences.SetString(Waiting, level);

    static bool Is(string kind, string name) => Preferences.GetInt(Key(kind, name)) == 1;

    static void Note(string kind, string name) => Preferences.SetInt(Key(kind, name), 1);

    static string Key(string kind, string name) => string.Format(null, kind, name);
}
