namespace Pao.Racing;

public enum UnlockCategory { Vehicle, Decoration, Helmet, Difficulty }

/// <summary>The part of the settings that belongs to one kind of things.</summary>
static class Unlocks
{
    /// <summary>What has been shown to be open.</summary>
    public static bool[] Flags(this UnlockCategory category) => category switch
    {
        UnlockCategory.Vehicle => GeneralSettings.unlockedVehicles,
        UnlockCategory.Decoration => GeneralSettings.unlockedDecorations,
        UnlockCategory.Helmet => GeneralSettings.unlockedHelmets,
        _ => GeneralSettings.unlockedDifficulties,
    };

    /// <summary>Whether one more may be shown after this race.</summary>
    public static ref bool MayReveal(this UnlockCategory category)
    {
        switch (category)
        {
            case UnlockCategory.Vehicle: return ref GeneralSettings.canUnlockNewVehicle;
            case UnlockCategory.Decoration: return ref GeneralSettings.canUnlockNewDecoration;
            case UnlockCategory.Helmet: return ref GeneralSettings.canUnlockNewHelmet;
            default: return ref GeneralSettings.canUnlockNewDifficulty;
        }
    }

    /// <summary>Which one that is, or -1.</summary>
    public static ref int Next(this UnlockCategory category)
    {
        switch (category)
        {
            case UnlockCategory.Vehicle: return ref GeneralSettings.nextVehicleUnlockIndex;
            case UnlockCategory.Decoration: return ref GeneralSettings.nextDecorationUnlockIndex;
            case UnlockCategory.Helmet: return ref GeneralSettings.nextHelmetUnlockIndex;
            default: return ref GeneralSettings.nextDifficultyUnlockIndex;
        }
    }
}
