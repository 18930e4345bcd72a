namespace Pao.Goos;

/// <summary>Mends what the first version kept: it noted which levels were open, but not which ones were passed.</summary>
public sealed class PatchConversionScript : Component
{
    const int LastOldLevel = 20;

    /// <summary>A save as the first version left it, for developers.</summary>
    public static void CreateTestData()
    {
        Log.Info("TEST DATA");
        DataStorage.ClearGameData();
        DataStorage.IsPatched = false;
        for (int number = 0; number <= 5; number++) DataStorage.UnlockLevel(LevelManagerScript.GetLevelName("forest", number));
    }

    /// <summary>Once for each child.</summary>
    public static void CheckPatch()
    {
        Log.Info("CHECKING PATCH");
        if (DataStorage.IsPatched) return;
        DataStorage.IsPatched = true;
        if (Level.Names.Any(DataStorage.IsLevelPassed)) return;
        Log.Info("PATCHING");
        for (int number = 0; number <= LastOldLevel; number++)
            foreach (string world in (string[])["forest", "castle"])
                DataStorage.PassIfUnlocked(LevelManagerScript.GetLevelName(world, number));
    }

    protected override void Start() => CheckPatch();
}
