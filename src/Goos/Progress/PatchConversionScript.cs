using System.Globalization;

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
        for (int number = 0; number <= 5; number++) DataStorage.UnlockLevel(LevelOf("forest", number));
    }

    /// <summary>Once for each child.</summary>
    public static void CheckPatch()
    {
        Log.Info("CHECKING PATCH");
        if (DataStorage.IsPatched) return;
        DataStorage.IsPatched = true;
        if (Level.Names.Any(DataStorage.IsLevelPassed)) return;
        IEnumerable<string> old = Enumerable.Range(0, LastOldLevel + 1)
            .SelectMany(_ => (string[])["forest", "castle"], (number, world) => LevelOf(world, number));
        if (old.Count(DataStorage.PassIfUnlocked) > 0) Log.Info("PATCHING");
    }

    protected override void Start() => CheckPatch();

    static string LevelOf(string world, int number) => string.Create(CultureInfo.InvariantCulture, $"{world}_{number:00}");
}
