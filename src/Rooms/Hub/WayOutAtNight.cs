namespace Pao.Rooms.Hub;

/// <summary>The picture that covers the way out of the hub has the hub's time of day.</summary>
public sealed class WayOutAtNight : DayNightToggler
{
    public override void ToggleDayNightState(string time)
    {
        if (World.Scenes.Find<DefaultLoadingScreen>(includeInactive: true) is not { } cover) return;
        foreach (Artwork part in cover.GameObject.GetAllInChildren<Artwork>(includeInactive: true))
        {
            if (part.Palette == time) continue;
            part.Repaint(time);
            StartRoutine(part.GetReady());
        }
    }
}
