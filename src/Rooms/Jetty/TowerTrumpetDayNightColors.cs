namespace Pao.Rooms.Jetty;

/// <summary>Colours a tower that was drawn white.</summary>
public sealed class TowerTrumpetDayNightColors : DayNightToggler
{
    public Color dayColor = new(173, 216, 185), nightColor = new(125, 204, 204);

    public override void ToggleDayNightState(string time) =>
        Need<IColored>().Color = time == DayNightEventManager.Night ? nightColor : dayColor;
}
