using static Pao.Goos.LevelConfigScript;

namespace Pao.Goos;

/// <summary>A world, with all by which it differs from the others.</summary>
/// <param name="Folder">Where its levels, its looks and its music lie.</param>
/// <param name="MapScene">The name of its own map.</param>
/// <param name="Levels">
/// In the order in which they are played, each with its label. "▶" is the world's intro, "puzzle" its picture puzzle.
/// </param>
public sealed record GooWorld(State State, string Folder, string MapScene, params (string Label, string Scene)[] Levels)
{
    /// <summary>The light where no lamp shines, and what lamps add to it.</summary>
    public static readonly (Color Air, Color Lamp) Moonlight = (new(58, 66, 120), new(255, 236, 190));

    /// <summary>In the order in which a child comes to them.</summary>
    public static readonly GooWorld[] All =
    [
        new(State.Forest, "Forest", "01_map_forest",
            ("▶", "forest_00"), ("1", "forest_01"), ("2", "forest_02"), ("3", "forest_03"), ("4", "forest_04"), ("5", "forest_05"),
            ("6", "forest_06"), ("7", "forest_07"), ("8", "forest_08"), ("9", "forest_09"), ("10", "forest_10"),
            ("11", "forest_12"), ("puzzle", "forest_puzzle"), ("12", "forest_11"))
        {
            Title = "Stardawn Forest",
            Forks = [("forest_10", "forest_puzzle")],
        },
        new(State.Beach, "Beach", "02_map_beach",
            ("1", "beach_01"), ("2", "beach_02"), ("3", "beach_03"), ("4", "beach_04"), ("5", "beach_05"), ("6", "beach_06"),
            ("7", "beach_07"), ("8", "beach_08"), ("13", "beach_09"), ("14", "beach_10"), ("15", "beach_11"), ("9", "beach_12"),
            ("10", "beach_13"), ("11", "beach_14"), ("puzzle", "beach_puzzle"), ("12", "beach_chase"))
        {
            Title = "Morrow Beach",
            Forks = [("beach_08", "beach_12")],
        },
        new(State.DarkForest, "DarkForest", "B1_map_dark_forest",
            ("1", "darkforest_01"), ("2", "darkforest_02"), ("3", "darkforest_03"), ("4", "darkforest_04"), ("5", "darkforest_05"),
            ("6", "darkforest_06"), ("7", "darkforest_07"), ("8", "darkforest_08"), ("9", "darkforest_09"),
            ("10", "darkforest_10"), ("11", "darkforest_11"), ("12", "darkforest_12"), ("13", "darkforest_13"),
            ("14", "darkforest_14"), ("puzzle", "dark_forest_puzzle"), ("15", "darkforest_15"))
        {
            Title = "Evernight Grove",
            HasOwnMap = true,
            Forks = [("darkforest_10", "darkforest_12")],
            Night = Moonlight,
        },
        new(State.Castle, "Castle", "05_map_castle",
            ("▶", "castle_00"), ("1", "castle_01"), ("2", "castle_02"), ("3", "castle_03"), ("4", "castle_04"), ("5", "castle_05"),
            ("6", "castle_06"), ("7", "castle_07"), ("8", "castle_08"), ("9", "castle_09"), ("10", "castle_10"),
            ("11", "castle_11"), ("13", "castle_13"), ("14", "castle_14"), ("15", "castle_15"), ("puzzle", "castle_puzzle"),
            ("12", "castle_chase"))
        {
            Title = "Twilight Castle",
        },
        new(State.Temple, "Temple", "03_map_temple",
            ("1", "temple_01"), ("2", "temple_02"), ("3", "temple_03"), ("4", "temple_04"), ("5", "temple_05"), ("6", "temple_06"),
            ("7", "temple_07"), ("8", "temple_08"), ("9", "temple_09"), ("10", "temple_10"), ("11", "temple_11"),
            ("puzzle", "temple_puzzle"), ("12", "temple_12"))
        {
            Title = "Highnoon Temple",
            Forks = [("temple_09", "temple_11")],
        },
        new(State.CoastCastle, "Tower", "B2_map_coast_castle",
            ("1", "coastcastle_01"), ("2", "coastcastle_02"), ("3", "coastcastle_03"), ("4", "coastcastle_04"),
            ("5", "coastcastle_05"), ("6", "coastcastle_06"), ("7", "coastcastle_07"), ("8", "coastcastle_08"),
            ("9", "coastcastle_09"), ("10", "coastcastle_10"), ("11", "coastcastle_11"), ("12", "coastcastle_12"),
            ("13", "coastcastle_13"), ("14", "coastcastle_14"), ("puzzle", "coast_castle_puzzle"), ("15", "coastcastle_15"))
        {
            Title = "Eventide Tower",
            HasOwnMap = true,
            Forks = [("coastcastle_08", "coastcastle_10")],
        },
        new(State.Autumn, "Autumn", "04_map_autumn",
            ("1", "autumn_01"), ("2", "autumn_02"), ("3", "autumn_03"), ("4", "autumn_04"), ("5", "autumn_05"), ("6", "autumn_06"),
            ("7", "autumn_07"), ("8", "autumn_08"), ("9", "autumn_09"), ("10", "autumn_10"), ("11", "autumn_11"),
            ("12", "autumn_12"), ("13", "autumn_13"), ("14", "autumn_14"), ("puzzle", "autumn_puzzle"), ("15", "autumn_15"))
        {
            Title = "Sunset Path",
        },
        new(State.DarkAutumn, "DarkAutumn", "map_autumn_dark",
            ("1", "autumn_16"), ("2", "autumn_18"), ("3", "autumn_19"), ("4", "autumn_20"), ("5", "autumn_21"), ("6", "autumn_22"),
            ("7", "autumn_23"), ("8", "autumn_24"), ("9", "autumn_28"), ("10", "autumn_30"), ("11", "autumn_34"),
            ("12", "autumn_36"), ("13", "autumn_38"), ("14", "autumn_39"), ("15", "autumn_40"))
        {
            Night = (new(168, 122, 136), new(87, 112, 74)),
        },
        new(State.HybridCave, "Peak", "06_map_hybrid",
            ("1", "hybrid_01"), ("2", "hybrid_02"), ("3", "hybrid_03"), ("4", "hybrid_04"), ("5", "hybrid_05"), ("6", "hybrid_06"),
            ("7", "hybrid_07"), ("8", "hybrid_08"), ("9", "hybrid_09"), ("10", "hybrid_10"), ("11", "hybrid_11"),
            ("A", "hybrid_13"), ("puzzle", "hybrid_puzzle"), ("12", "hybrid_chase"))
        {
            Title = "Nocturne Peak",
            Forks = [("hybrid_03", "hybrid_05"), ("hybrid_11", "hybrid_puzzle")],
            EndsWithCrystal = false,
        },
    ];

    /// <summary>What its map is called; some have no name.</summary>
    public string? Title { get; init; }

    /// <summary>Null by day.</summary>
    public (Color Air, Color Lamp)? Night { get; init; }

    /// <summary>Whether the last level holds a crystal.</summary>
    public bool EndsWithCrystal { get; init; } = true;

    /// <summary>
    /// Where the road forks: from the first of two levels one may also go on to the second, past a hard one. Both ways meet again there.
    /// </summary>
    public (string From, string To)[] Forks { get; init; } = [];

    /// <summary>Worlds that are larger than a page have "map.svg" besides.</summary>
    public bool HasOwnMap { get; init; }

    /// <summary>Its page in the book and on its card.</summary>
    public string Page => FileOf("page.svg");

    public string LastLevel => Levels[^1].Scene;

    /// <summary>A drawing that lies in its folder, from where it may be used anywhere.</summary>
    public string FileOf(string name)
    {
        string file = AppFiles.PathOf("Goos", Folder, name);
        return File.Exists(file) ? file
            : throw new FileNotFoundException($"The world {State} lacks src/Goos/{Folder}/{name}: see \"A world\" in src/Goos/README.md");
    }

    /// <summary>The one that has the level.</summary>
    public static GooWorld? Of(string level) => Array.Find(All, world => world.Levels.Any(l => l.Scene == level));
}
