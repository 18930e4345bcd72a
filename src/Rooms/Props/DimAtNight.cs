namespace Pao.Rooms.Props;

/// <summary>Darkens a picture at night that isn't part of the room's drawing: a photo, or paint.</summary>
public sealed class DimAtNight : DayNightToggler
{
    public Color day = Color.White, night = new(174, 185, 220);

    public override void ToggleDayNightState(string time) =>
        Need<IColored>().Color = time == DayNightEventManager.Night ? night : day;
}
