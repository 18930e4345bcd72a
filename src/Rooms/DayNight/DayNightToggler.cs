namespace Pao.Rooms;

/// <summary>A prop that looks different by day and by night. It follows the hub's switch while it is enabled.</summary>
public abstract class DayNightToggler : Component
{
    /// <summary>May come again with the time it already shows.</summary>
    public abstract void ToggleDayNightState(string time);

    protected override void OnEnable()
    {
        ToggleDayNightState(DayNightEventManager.TimeOfDay);
        DayNightEventManager.ChangeTimeOfDay += ToggleDayNightState;
    }

    protected override void OnDisable() => DayNightEventManager.ChangeTimeOfDay -= ToggleDayNightState;
}
