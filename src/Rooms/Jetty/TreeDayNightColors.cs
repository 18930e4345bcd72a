namespace Pao.Rooms.Jetty;

/// <summary>Colours trees that were drawn white.</summary>
public sealed class TreeDayNightColors : DayNightToggler
{
    public required GameObject[] darkTrees, lightTrees;

    public Color dayLightColor = new(195, 229, 206), dayDarkColor = new(173, 216, 185);
    public Color nightLightColor = new(143, 213, 216), nightDarkColor = new(125, 204, 204);

    public override void ToggleDayNightState(string time)
    {
        bool isNight = time == DayNightEventManager.Night;
        Paint(darkTrees, isNight ? nightDarkColor : dayDarkColor);
        Paint(lightTrees, isNight ? nightLightColor : dayLightColor);
    }

    static void Paint(GameObject[] trees, Color color)
    {
        foreach (GameObject tree in trees) tree.Need<IColored>().Color = color;
    }
}
