using Microsoft.Xna.Framework.Input;

namespace Mox.Kaprio.Cheats;

/// <summary>Something that a tester can make happen, by a button or by a key.</summary>
public sealed class Cheat
{
    public required string Title { get; init; }

    public Action? Logic { get; init; }

    public bool EnablableByKey { get; init; }

    public bool IncludeInCheatsWindow { get; init; } = true;

    public Keys ActivationKey { get; init; }

    /// <summary>Has to be held as well, unless it is <see cref="Keys.None"/>.</summary>
    public Keys RequiredModKey { get; init; }

    public bool ModifiesGame { get; init; } = true;

    /// <summary>After it the game may no longer work as it should.</summary>
    public bool BreakingFunctionality { get; init; } = true;
}

public static class CheatList
{
    /// <summary>A button that does no harm.</summary>
    public static void Add(this List<Cheat> cheats, string title, Action logic) =>
        cheats.Add(new Cheat { Title = title, Logic = logic, BreakingFunctionality = false });
}
