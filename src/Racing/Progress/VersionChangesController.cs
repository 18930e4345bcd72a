/*
 * Lengthens the four arrays of unlocked flags in GeneralSettings to today's counts, so that a
 * newer index finds its flag.
 */
namespace Pao.Racing;

/// <summary>How many things there are today. A save that knows fewer is grown.</summary>
public static class VersionChangesController
{
    /// <summary>
    /// Kept by hand to match the decorations and helmets tables in UnlockRequirements, while the
    /// other two counts follow their lists.
    /// </summary>
    public const int currentDecorationsCount = 11, currentHelmetsCount = 10;

    public static int currentVehicleCount => Rig.All.Count;

    public static int currentDifficultiesCount => Tracks.All.Count;

    public static void UpdateSaveDataForVersionChanges()
    {
        Grow(ref GeneralSettings.unlockedVehicles, currentVehicleCount, "Vehicle count ok.",
            "New vehicles detected! Updating vehicle count.");
        Grow(ref GeneralSettings.unlockedDecorations, currentDecorationsCount,
            "Decoration count ok.", "New addons detected! Updating vehicle addon count.");
        Grow(ref GeneralSettings.unlockedDifficulties, currentDifficultiesCount, "Map count ok.", "New maps detected! Updating map count.");
        Grow(ref GeneralSettings.unlockedHelmets, currentHelmetsCount, "Helmet count ok.", "New helmets detected! Updating helmets count.");
    }

    /// <summary>
    /// Array.Resize puts a longer array behind the ref, keeping the old flags and filling up with
    /// false: 8 flags grown to 11 gain three closed ones. An array that is long enough stays
    /// untouched.
    /// </summary>
    static void Grow(ref bool[] flags, int count, string ok, string detected)
    {
        bool isShort = flags.Length < count;
        Log.Info("VERSION CHANGES: " + (isShort ? detected : ok));
        if (isShort) Array.Resize(ref flags, count);
    }
}
