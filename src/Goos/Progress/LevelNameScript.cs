using System.Globalization;

namespace Pao.Goos;

/// <summary>What developers call a level: "forest-7". One without a number, such as a chase, is 0.</summary>
static class LevelNameScript
{
    public static string GetName(string scene)
    {
        string[] parts = scene.Split('_');
        _ = int.TryParse(parts.ElementAtOrDefault(1), NumberStyles.None, CultureInfo.InvariantCulture, out int number);
        return string.Create(CultureInfo.InvariantCulture, $"{parts[0].ToLowerInvariant()}-{number}");
    }
}
