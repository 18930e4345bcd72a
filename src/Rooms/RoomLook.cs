namespace Pao.Rooms;

/// <summary>Paints a room for the time of day and the season, and shows what belongs to them.</summary>
public sealed class RoomLook : DayNightToggler
{
    const string Autumn = "autumn", Winter = "winter";

    public Artwork artwork = null!;

    /// <summary>Pieces that only the night, the winter, or the time without snow has.</summary>
    public GameObject[] nightlife = [], snow = [], flowers = [];

    /// <summary>The palette of today.</summary>
    public static string Palette => DayNightEventManager.IsNight ? DayNightEventManager.Night : ByDay;

    /// <summary>By day it follows the season.</summary>
    public static string ByDay => Calendar.Now.Month switch
    {
        >= 9 and <= 11 => Autumn,
        12 or <= 2 => Winter,
        _ => DayNightEventManager.Day,
    };

    public override void ToggleDayNightState(string time)
    {
        artwork.Repaint(Palette);
        Show(nightlife, DayNightEventManager.IsNight);
        Show(snow, ByDay == Winter);
        Show(flowers, ByDay != Winter);
    }

    static void Show(GameObject[] pieces, bool visible)
    {
        foreach (GameObject piece in pieces) piece.IsActive = visible;
    }
}
