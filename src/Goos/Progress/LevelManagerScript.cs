using System.Globalization;

namespace Pao.Goos;

/// <summary>Knows for as long as the app runs which level was played last.</summary>
public static class LevelManagerScript
{
    /// <summary>The word with which the level's name begins; empty before the first.</summary>
    public static string currentWorldName { get; set; } = "";

    public static int currentLevelNumber { get; set; }

    /// <summary>The level played last; before the first, what is open now.</summary>
    public static string GetLevelName()
    {
        if (currentWorldName == "") ParseCurrentLevelName();
        return GetLevelName(currentWorldName, currentLevelNumber);
    }

    public static string GetLevelName(string world, int number) => string.Create(CultureInfo.InvariantCulture, $"{world}_{number:00}");

    public static void ParseCurrentLevelName() => ParseLevelName(World.Scenes.Active.Name);

    /// <summary>What isn't a number counts as 0, such as a puzzle.</summary>
    public static void ParseLevelName(string level)
    {
        if (level.Split('_') is not [var world, var number, ..]) return;
        currentWorldName = world;
        currentLevelNumber = int.TryParse(number, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int parsed) ? parsed : 0;
    }
}
