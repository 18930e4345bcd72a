namespace Pao.Goos;

/// <summary>All worlds and their levels, in the order in which they are played.</summary>
public static class LevelConfigScript
{
    public enum State { WorldSelect = -1, Forest, Beach, DarkForest, Temple, Castle, CoastCastle, Autumn, DarkAutumn, HybridCave }

    /// <summary>Each level's label and the name of its scene. "▶" is a world's intro, "puzzle" its picture puzzle.</summary>
    public static readonly IReadOnlyDictionary<State, (string Label, string Scene)[]> LevelNames = new OrderedDictionary<State,
        (string, string)[]>
    {
        [State.Forest] =
        [
            ("▶", "forest_00"), ("1", "forest_01"), ("2", "forest_02"), ("3", "forest_03"), ("4", "forest_04"), ("5", "forest_05"),
            ("6", "forest_06"), ("7", "forest_07"), ("8", "forest_08"), ("9", "forest_09"), ("10", "forest_10"),
            ("11", "forest_12"), ("puzzle", "forest_puzzle"), ("12", "forest_11"),
        ],
        [State.Beach] =
        [
            ("1", "beach_01"), ("2", "beach_02"), ("3", "beach_03"), ("4", "beach_04"), ("5", "beach_05"), ("6", "beach_06"),
            ("7", "beach_07"), ("8", "beach_08"), ("13", "beach_09"), ("14", "beach_10"), ("15", "beach_11"), ("9", "beach_12"),
            ("10", "beach_13"), ("11", "beach_14"), ("puzzle", "beach_puzzle"), ("12", "beach_chase"),
        ],
        [State.DarkForest] =
        [
            ("1", "darkforest_01"), ("2", "darkforest_02"), ("3", "darkforest_03"), ("4", "darkforest_04"), ("5", "darkforest_05"),
            ("6", "darkforest_06"), ("7", "darkforest_07"), ("8", "darkforest_08"), ("9", "darkforest_09"),
            ("10", "darkforest_10"), ("11", "darkforest_11"), ("12", "darkforest_12"), ("13", "darkforest_13"),
            ("14", "darkforest_14"), ("puzzle", "dark_forest_puzzle"), ("15", "darkforest_15"),
        ],
        [State.Castle] =
        [
            ("▶", "castle_00"), ("1", "castle_01"), ("2", "castle_02"), ("3", "castle_03"), ("4", "castle_04"), ("5", "castle_05"),
            ("6", "castle_06"), ("7", "castle_07"), ("8", "castle_08"), ("9", "castle_09"), ("10", "castle_10"),
            ("11", "castle_11"), ("13", "castle_13"), ("14", "castle_14"), ("15", "castle_15"), ("puzzle", "castle_puzzle"),
            ("12", "castle_chase"),
        ],
        [State.Temple] =
        [
            ("1", "temple_01"), ("2", "temple_02"), ("3", "temple_03"), ("4", "temple_04"), ("5", "temple_05"), ("6", "temple_06"),
            ("7", "temple_07"), ("8", "temple_08"), ("9", "temple_09"), ("10", "temple_10"), ("11", "temple_11"),
            ("puzzle", "temple_puzzle"), ("12", "temple_12"),
        ],
        [State.CoastCastle] =
        [
            ("1", "coastcastle_01"), ("2", "coastcastle_02"), ("3", "coastcastle_03"), ("4", "coastcastle_04"),
            ("5", "coastcastle_05"), ("6", "coastcastle_06"), ("7", "coastcastle_07"), ("8", "coastcastle_08"),
            ("9", "coastcastle_09"), ("10", "coastcastle_10"), ("11", "coastcastle_11"), ("12", "coastcastle_12"),
            ("13", "coastcastle_13"), ("14", "coastcastle_14"), ("puzzle", "coast_castle_puzzle"), ("15", "coastcastle_15"),
        ],
        [State.Autumn] =
        [
            ("1", "autumn_01"), ("2", "autumn_02"), ("3", "autumn_03"), ("4", "autumn_04"), ("5", "autumn_05"), ("6", "autumn_06"),
            ("7", "autumn_07"), ("8", "autumn_08"), ("9", "autumn_09"), ("10", "autumn_10"), ("11", "autumn_11"),
            ("12", "autumn_12"), ("13", "autumn_13"), ("14", "autumn_14"), ("puzzle", "autumn_puzzle"), ("15", "autumn_15"),
        ],
        [State.DarkAutumn] =
        [
            ("1", "autumn_16"), ("2", "autumn_18"), ("3", "autumn_19"), ("4", "autumn_20"), ("5", "autumn_21"), ("6", "autumn_22"),
            ("7", "autumn_23"), ("8", "autumn_24"), ("9", "autumn_28"), ("10", "autumn_30"), ("11", "autumn_34"),
            ("12", "autumn_36"), ("13", "autumn_38"), ("14", "autumn_39"), ("15", "autumn_40"),
        ],
        [State.HybridCave] =
        [
            ("1", "hybrid_01"), ("2", "hybrid_02"), ("3", "hybrid_03"), ("4", "hybrid_04"), ("5", "hybrid_05"), ("6", "hybrid_06"),
            ("7", "hybrid_07"), ("8", "hybrid_08"), ("9", "hybrid_09"), ("10", "hybrid_10"), ("11", "hybrid_11"),
            ("A", "hybrid_13"), ("puzzle", "hybrid_puzzle"), ("12", "hybrid_chase"),
        ],
    };

    static readonly string[] all = [.. LevelNames.Values.SelectMany(levels => levels.Select(level => level.Scene))];

    /// <summary>Where a child begins.</summary>
    public static string FirstLevel => all.First(Level.Exists);

    /// <summary>The world that has the level; <see cref="State.WorldSelect"/> if none has.</summary>
    public static State GetWorldFromLevelName(string level)
    {
        foreach ((State world, (string, string Scene)[] levels) in LevelNames)
            if (levels.Any(l => l.Scene == level))
                return world;
        return State.WorldSelect;
    }

    public static bool IsLastLevelInMap(string level) =>
        GetWorldFromLevelName(level) is var world && world != State.WorldSelect && LevelNames[world][^1].Scene == level;

    /// <summary>Whether it holds a crystal.</summary>
    public static bool HasCollectable(string level) =>
        !level.StartsWith("map_", StringComparison.Ordinal) && !level.EndsWith("_puzzle", StringComparison.Ordinal)
            && level != "hybrid_chase";

    /// <summary>The next one that can be played, also in another world; null after the last.</summary>
    public static string? GetNextLevel(string level) => all.SkipWhile(l => l != level).Skip(1).FirstOrDefault(Level.Exists);

    /// <summary>Null before the first.</summary>
    public static string? GetPreviousLevel(string level) => all.TakeWhile(l => l != level).LastOrDefault(Level.Exists);
}
