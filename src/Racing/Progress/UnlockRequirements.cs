namespace Pao.Racing;

/// <summary>Something that candies open.</summary>
/// <param name="IsExtra">It came later than the first edition: who had an older one sees it open.</param>
public readonly record struct Unlockable(string Name, int Candies, bool IsExtra = false);

/// <summary>
/// What opens after how many candies, by index. Reckoned so that each of the first ten races opens something, and forty open all.
/// </summary>
static class UnlockRequirements
{
    static readonly Unlockable[] decorations =
    [
        new("balloon", 0), new("duck", 0), new("pinwheel", 40), new("horn", 200), new("pants", 320), new("paper", 440), new("pipe", 590),
        new("umbrella", 880), new("kite", 1130, IsExtra: true), new("mirror ball", 1880, IsExtra: true),
        new("ketchup", 2400, IsExtra: true),
    ];

    static readonly Unlockable[] helmets =
    [
        new("eggshell", 0), new("mug", 0), new("melon", 80), new("lamp", 240), new("tea cosy", 400), new("colander", 535),
        new("fireflies", 715), new("cactus", 1000), new("cake", 1650, IsExtra: true), new("lighthouse", 2130, IsExtra: true),
    ];

    public static Unlockable Of(UnlockCategory category, int index) => category switch
    {
        UnlockCategory.Vehicle => new(Rig.All[index].Name, Rig.All[index].Candies),
        UnlockCategory.Decoration => decorations[index],
        UnlockCategory.Helmet => helmets[index],
        _ => new(Tracks.All[index].Name, Tracks.All[index].Candies),
    };
}
