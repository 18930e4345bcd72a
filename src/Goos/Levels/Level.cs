using System.Text.RegularExpressions;

namespace Pao.Goos;

/// <summary>
/// What a level's drawing doesn't say: which things stand on its marks, and who opens what. Its class is named after the level, and the
/// drawing lies beside it: Forest05 plays forest_05.svg. README.md shows a whole one.
/// </summary>
public abstract partial class Level
{
    static readonly Lazy<Dictionary<string, Type>> built = new(() => typeof(Level).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Level)) && !type.IsAbstract).ToDictionary(NameOf));

    /// <summary>Of all levels that can be played.</summary>
    public static IEnumerable<string> Names => built.Value.Keys.Order();

    public string Name => NameOf(GetType());

    public static bool Exists(string name) => built.Value.ContainsKey(name);

    public static Level Make(string name) => (Level)Activator.CreateInstance(built.Value[name])!;

    /// <summary>The one that lists it.</summary>
    public GooWorld GooWorld => GooWorld.Of(Name) ?? throw new InvalidOperationException($"No world in GooWorld.All lists {Name}");

    /// <summary>Night: only lamps, fires and the goos themselves give light.</summary>
    public virtual bool IsDark => GooWorld.Night is not null;

    /// <summary>The light where no lamp shines, and what lamps add to it.</summary>
    public (Color Air, Color Lamp) Night => GooWorld.Night ?? GooWorld.Moonlight;

    public abstract void Build(LevelBuilder level);

    static string NameOf(Type type) => WordStart.Replace(type.Name, "_").ToLowerInvariant();

    [GeneratedRegex("(?<=[a-z])(?=[A-Z0-9])")]
    private static partial Regex WordStart { get; }
}
