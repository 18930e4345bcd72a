namespace Pao.Racing;

/// <summary>
/// How many candies open what, by index. Reckoned so that each of the first ten races opens something, and forty open all.
/// </summary>
static class UnlockRequirements
{
    static readonly int[] decorations = [0, 0, 40, 200, 320, 440, 590, 880, 1130, 1880, 2400];
    static readonly int[] helmets = [0, 0, 80, 240, 400, 535, 715, 1000, 1650, 2130];

    public static int Of(UnlockCategory category, int index) => category switch
    {
        UnlockCategory.Vehicle => Rig.All[index].Candies,
        UnlockCategory.Decoration => decorations[index],
        UnlockCategory.Helmet => helmets[index],
        _ => Tracks.All[index].Candies,
    };
}
