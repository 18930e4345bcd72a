namespace Pao.Goos;

/// <summary>Answers which world and label a level has, and which one follows it. <see cref="GooWorld"/> holds the table.</summary>
public static class LevelConfigScript
{
    public enum State { WorldSelect = -1, Forest, Beach, DarkForest, Temple, Castle, CoastCastle, Autumn, DarkAutumn, HybridCave, Inferno }

    public const string Intro = "▶", Puzzle = "puzzle";

    /// <summary>Each level's label and the name of its scene.</summary>
    public static readonly IReadOnlyDictionary<State, (string Label, string Scene)[]> LevelNames =
        new OrderedDictionary<State, (string, string)[]>(GooWorld.All.Select(world => KeyValuePair.Create(world.State, world.Levels)));

    /// <summary>The scene that shows each world's levels.</summary>
    public static readonly IReadOnlyDictionary<State, string> LevelMapScenes = new OrderedDictionary<State, string>(
        GooWorld.All.Select(world => KeyValuePair.Create(world.State, world.MapScene))
            .Prepend(KeyValuePair.Create(State.WorldSelect, "map_levelselect"))
            .Append(KeyValuePair.Create(State.Inferno, "map_inferno"))
            .DistinctBy(scene => scene.Key)); // the last one may have become a world meanwhile

    /// <summary>What maps are called. Not all of them have a name.</summary>
    public static readonly IReadOnlyDictionary<State, string> LevelMapNames = new OrderedDictionary<State, string>(
        GooWorld.All.Where(world => world.Title is not null).Select(world => KeyValuePair.Create(world.State, world.Title!)));

    static readonly string[] all = [.. GooWorld.All.SelectMany(world => world.Levels.Select(level => level.Scene))];

    /// <summary>Where a child begins.</summary>
    public static string FirstLevel => all.First(Level.Exists);

    /// <summary>The world that has the level; <see cref="State.WorldSelect"/> if none has.</summary>
    public static State GetWorldFromLevelName(string level) => GooWorld.Of(level)?.State ?? State.WorldSelect;

    /// <returns>The scene; empty if the world has no such label.</returns>
    public static string GetLevelName(State world, string label)
    {
        if (LevelNames.GetValueOrDefault(world)?.FirstOrDefault(level => level.Label == label).Scene is { } scene) return scene;
        Log.Warning($"Failed to find level {label} from {world}");
        return "";
    }

    /// <summary>The level's label; empty if no world has it.</summary>
    public static string GetLevelNumberFromLevelName(string level) =>
        GooWorld.Of(level)?.Levels.First(l => l.Scene == level).Label ?? "";

    /// <summary>All but the intro.</summary>
    public static int GetPlayableLevelCount(State world) => LevelNames[world].Count(level => level.Label != Intro);

    public static bool IsLastLevelInMap(string level) => GooWorld.Of(level)?.LastLevel == level;

    /// <summary>Whether it holds a crystal.</summary>
    public static bool HasCollectable(string level) =>
        !level.StartsWith("map_", StringComparison.Ordinal) && !level.EndsWith("_puzzle", StringComparison.Ordinal)
            && (GooWorld.Of(level) is not { EndsWithCrystal: false } world || level != world.LastLevel);

    /// <summary>The next one that can be played, also in another world; null after the last.</summary>
    public static string? NextLevelName(string level) => all.SkipWhile(l => l != level).Skip(1).FirstOrDefault(Level.Exists);

    /// <summary>All that passing it opens: the next one, and another where the road forks.</summary>
    public static string[] GetFollowingLevels(string level) => NextLevelName(level) is not { } next ? [] :
        [next, .. GooWorld.Of(level)!.Forks.Where(fork => fork.From == level && Level.Exists(fork.To)).Select(fork => fork.To)];

    /// <summary>All that open it.</summary>
    public static IEnumerable<string> GetPrecedingLevels(string level) => all.Where(before => GetFollowingLevels(before).Contains(level));

    /// <summary>Null before the first.</summary>
    public static string? PreviousLevelName(string level) => all.TakeWhile(l => l != level).LastOrDefault(Level.Exists);
}
