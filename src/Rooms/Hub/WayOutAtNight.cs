namespace Pao.Rooms.Hub;

/// <summary>The picture that covers the way out of the hub has the hub's time of day.</summary>
public sealed class WayOutAtNight : DayNightToggler
{
    public override void ToggleDayNightState(string time)
    {
        GameObject? cover = World.Scenes.Find<DefaultLoadingScreen>(includeInactive: true)?.GameObject;
        if (cover?.GetInChildren<Artwork>(includeInactive: true) is not { } paper) return;
        paper.Repaint(time);
        StartRoutine(paper.GetReady());
    }
}
