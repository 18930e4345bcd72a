using Mox.Kaprio.App;
using Mox.Kaprio.Seasons;

namespace Pao.Shell.Menu;

/// <summary>
/// Opens a scene that goes by the date afresh once it has been left open until another day: whoever comes back finds the hub's season and
/// name of the day, and the advent calendar's door.
/// </summary>
public sealed class NewDay : Component
{
    /// <summary>So long without a touch: nobody plays, and no story is being told any more.</summary>
    static readonly TimeSpan quiet = TimeSpan.FromMinutes(10);

    /// <summary>In the hub: for the room that is in view.</summary>
    public ReturnTicket? place;

    readonly DateTime today = Calendar.Now.Date;
    DateTime lastTouch = Calendar.Now;

    protected override void Update()
    {
        // By the clock: it goes on in a shut laptop, and whoever opens that in the morning may touch something at once.
        DateTime now = Calendar.Now;
        if (now.Date != today && (now - lastTouch).Duration() >= quiet) Begin();
        if (Input.IsAnythingHeld) lastTouch = now;
    }

    protected override void OnApplicationPause(bool paused)
    {
        // Where the new day brings another season, the hub may already be rebuilt by the time this hears of the end of the pause.
        if (paused && place != null) place.Stamp();
        if (!paused && Calendar.Now.Date != today) Begin();
    }

    /// <summary>Other rooms make the hub begin anew by themselves.</summary>
    void Begin()
    {
        if (place != null) place.Stamp();
        if (TimedEventsManager.Instance != null) TimedEventsManager.Instance.UpdateDateAndTime(notify: true);
        if (AppFlowManager.Instance is { IsLoading: false } flow) flow.ReloadState();
    }
}
