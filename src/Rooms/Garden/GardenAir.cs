namespace Pao.Rooms.Garden;

/// <summary>Birds by day, crickets by night.</summary>
[Requires(typeof(Ambience))]
public sealed class GardenAir : DayNightToggler
{
    public override void ToggleDayNightState(string time) => Get<Ambience>()!.Change(time == DayNightEventManager.Day);

    protected override void Awake()
    {
        Ambience air = Get<Ambience>()!;
        (air.day, air.night, air.volume) = ("birds", "crickets", 0.4f);
    }
}
