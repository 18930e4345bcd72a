namespace Pao.Racing;

/// <summary>
/// What all screens of the game share, for as long as the app runs. <see cref="PersistentStatsController"/> keeps a part of it.
/// </summary>
public static class GeneralSettings
{
    /// <summary>For a reduced build.</summary>
    public static bool disableExtras;

    public static float programVersion = 2.11f;

    /// <summary>A save from before there were flags: until the next finish, what is open already opens without being shown.</summary>
    public static bool hasVersionChanged;

    /// <summary>A template of the garage, or the one that came back from the last race.</summary>
    public static GameObject? playerVehicle;

    public static int playerVehicleIndex;
    public static bool playerVehicleIsOld;
    public static HelmetProperties? helmet;

    /// <summary>Templates in the order of fitting, and where each one sits.</summary>
    public static List<GameObject> decorationAttachment = [];
    public static List<int> decorationAttachPointIndex = [];

    /// <summary>Their names, from when the game is left until it is opened again: the templates go with their scene.</summary>
    public static string[] decorationsWhenLeft = [];

    /// <summary>The present race, or else the last one. What follows is its own.</summary>
    public static RaceResult race = new();

    public static int playerExperianceAtRaceStart { get => race.ExperienceAtStart; set => race.ExperienceAtStart = value; }

    public static int collectedCandies { get => race.Candies; set => race.Candies = value; }

    public static int collectedDiamondCandies { get => race.Diamonds; set => race.Diamonds = value; }

    public static int timeCandies { get => race.TimeCandies; set => race.TimeCandies = value; }

    public static float completedRaceTime { get => race.Time; set => race.Time = value; }

    public static List<CollectibleCharacterProperties> collectedCharacters { get => race.Characters; set => race.Characters = value; }

    public static List<CollectibleTricksProperties> collectedTricks { get => race.Tricks; set => race.Tricks = value; }

    public static float unlockValueMultiplier = 1;

    /// <summary>Each race shows at most one new thing of a kind.</summary>
    public static bool limitUnlockToOne;

    public static bool canUnlockNewHelmet, canUnlockNewDecoration, canUnlockNewVehicle, canUnlockNewDifficulty;

    public static int nextHelmetUnlockIndex = -1, nextDecorationUnlockIndex = -1, nextVehicleUnlockIndex = -1,
        nextDifficultyUnlockIndex = -1;

    /// <summary>All candies of all races. It is never spent.</summary>
    public static int playerExperience;

    public static bool[] unlockedDecorations = First(2, VersionChangesController.currentDecorationsCount);
    public static bool[] unlockedVehicles = First(2, VersionChangesController.currentVehicleCount);
    public static bool[] unlockedDifficulties = First(1, VersionChangesController.currentDifficultiesCount);
    public static bool[] unlockedHelmets = First(2, VersionChangesController.currentHelmetsCount);

    /// <summary>The way to begin anew has shown itself.</summary>
    public static bool unlockedReset;

    internal static bool[] First(int open, int all) => [.. Enumerable.Range(0, all).Select(i => i < open)];
}
