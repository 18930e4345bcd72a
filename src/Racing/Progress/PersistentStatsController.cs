namespace Pao.Racing;

/// <summary>Keeps the experience and what has been opened.</summary>
public static class PersistentStatsController
{
    const string Experience = "TokkeliKurvasti_PlayerExperience", Version = "TokkeliKurvasti_ProgramVersion",
        Decorations = "TokkeliKurvasti_UnlockedDecorations_DLC", Vehicles = "TokkeliKurvasti_UnlockedVehicles_DLC",
        Difficulties = "TokkeliKurvasti_UnlockedDifficulties_DLC", Helmets = "TokkeliKurvasti_UnlockedHelmets_DLC";

    public static void SavePlayerStats()
    {
        Preferences.SetInt(Experience, GeneralSettings.playerExperience);
        Preferences.SetFloat(Version, GeneralSettings.programVersion);
        Preferences.SetString(Decorations, BoolArrayToString(GeneralSettings.unlockedDecorations));
        Preferences.SetString(Vehicles, BoolArrayToString(GeneralSettings.unlockedVehicles));
        Preferences.SetString(Difficulties, BoolArrayToString(GeneralSettings.unlockedDifficulties));
        Preferences.SetString(Helmets, BoolArrayToString(GeneralSettings.unlockedHelmets));
        Log.Info("SAVE: Player experience saved=" + Preferences.GetInt(Experience));
    }

    public static void LoadPlayerStats()
    {
        if (!Preferences.Has(Experience)) Log.Info("LOAD: Unable to load player experience.");
        else
        {
            GeneralSettings.playerExperience = GeneralSettings.playerExperianceAtRaceStart = Preferences.GetInt(Experience);
            Log.Info("LOAD: Player experience loaded=" + GeneralSettings.playerExperience);
            LoadFlags();
        }
        Log.Info("LOAD: Save data loaded.");
        Log.Info("LOAD: Decorations=" + BoolArrayToString(GeneralSettings.unlockedDecorations));
        Log.Info("LOAD: Vehicles=" + BoolArrayToString(GeneralSettings.unlockedVehicles));
        Log.Info("LOAD: Maps=" + BoolArrayToString(GeneralSettings.unlockedDifficulties));
        Log.Info("LOAD: Helmets=" + BoolArrayToString(GeneralSettings.unlockedHelmets));
    }

    public static void ClearAndResetPlayerStats()
    {
        GeneralSettings.playerExperience = GeneralSettings.playerExperianceAtRaceStart = 0;
        GeneralSettings.unlockedReset = false;
        GeneralSettings.playerVehicleIsOld = false;
        GeneralSettings.playerVehicleIndex = 0;
        // The kept one may be locked from now on.
        GeneralSettings.playerVehicle = null;
        GeneralSettings.helmet = null;
        GeneralSettings.decorationAttachment = [];
        GeneralSettings.decorationAttachPointIndex = [];
        GeneralSettings.decorationsWhenLeft = [];
        GeneralSettings.unlockedDecorations = GeneralSettings.First(2, VersionChangesController.currentDecorationsCount);
        GeneralSettings.unlockedVehicles = GeneralSettings.First(2, VersionChangesController.currentVehicleCount);
        GeneralSettings.unlockedDifficulties = GeneralSettings.First(1, VersionChangesController.currentDifficultiesCount);
        GeneralSettings.unlockedHelmets = GeneralSettings.First(2, VersionChangesController.currentHelmetsCount);
        GeneralSettings.canUnlockNewHelmet = GeneralSettings.canUnlockNewDecoration = false;
        GeneralSettings.canUnlockNewVehicle = GeneralSettings.canUnlockNewDifficulty = false;
        SavePlayerStats();
    }

    public static string BoolArrayToString(bool[] flags) => string.Concat(flags.Select(flag => flag ? '1' : '0'));

    public static bool[] StringToBoolArray(string text)
    {
        foreach (char sign in text)
            if (sign is not ('0' or '1'))
                Log.Info("LOAD: Type mismatch in unlocked objects string!");
        return [.. text.Select(sign => sign == '1')];
    }

    static void LoadFlags()
    {
        if (!Preferences.Has(Decorations))
        {
            Log.Info("LOAD: DLC save not found. Loading pre-DLC save...");
            GeneralSettings.hasVersionChanged = true;
            return;
        }
        GeneralSettings.unlockedDecorations = Flags(Decorations);
        GeneralSettings.unlockedVehicles = Flags(Vehicles);
        GeneralSettings.unlockedDifficulties = Flags(Difficulties);
        GeneralSettings.unlockedHelmets = Flags(Helmets);
    }

    static bool[] Flags(string key) => StringToBoolArray(Preferences.GetString(key));
}
