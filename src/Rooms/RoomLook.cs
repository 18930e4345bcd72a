namespace Pao.Rooms;

/// <summary>Paints a room for the time of day and the season, and shows what belongs to them.</summary>
public sealed class RoomLook : DayNightToggler
{
    public required Artwork artwork;

    /// <summary>Pieces that only the night, the winter, or the time without snow has.</summary>
    public GameObject[] nightlife = [], snow = [], flowers = [];

    /// <summary>The palette of today.</summary>
    public static string Palette => DayNightEventManager.IsNight ? ByNight : ByDay;

    /// <summary>The day's own colours are those of summer; each other season has a palette of its name.</summary>
    public static string ByDay =>
        SeasonController.currentSeason == Season.summer ? DayNightEventManager.Day : $"{SeasonController.currentSeason}";

    /// <summary>Snow lies there at night too.</summary>
    public static string ByNight => SeasonController.currentSeason == Season.winter ? "winter-night" : DayNightEventManager.Night;

    public override void ToggleDayNightState(string time)
    {
        artwork.Repaint(Palette);
        Show(nightlife, DayNightEventManager.IsNight);
        bool isWinter = SeasonController.currentSeason == Season.winter;
        Show(snow, isWinter);
        Show(flowers, !isWinter);
    }

    static void Show(GameObject[] pieces, bool visible)
    {
        foreach (GameObject piece in pieces) piece.IsActive = visible;
    }
}
