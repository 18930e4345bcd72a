/*
 * Switches its object on or off whenever the base class passes on the events in force, with
 * IsOccurring as the test.
 */
namespace Mox.Kaprio.Seasons;

/// <summary>Shows its object only during an event, if need be only from the start of another event on.</summary>
public sealed class TimedEventDisplayObjectDuring : TimedEventKompo
{
    public ETimedEvents _activeDuring, OpenOn = ETimedEvents.None;

    public override void OnTimedEventChanged(TimedEventDefinitionBase[] tes, ECallPath callPath) =>
        GameObject.IsActive = IsOccurring(tes);

    public bool IsOccurring(TimedEventDefinitionBase[] tes)
    {
        if (Array.Find(tes, te => te.TimedEventID == _activeDuring) is not { } active) return false;
        if (OpenOn == ETimedEvents.None) return true;
        // Without a manager the base class sends an empty list, so the search above has already
        // returned false.
        TimedEventsManager manager = TimedEventsManager.Instance!;
        if (manager.SeekTimedEvent(OpenOn) is not { } opening) return false;

        DateTime now = manager.Now;
        active.EventTime.GetComparableDates(now, out DateTime start, out DateTime end);
        // The opening is worked out from the active event's start, not from today; its end is
        // ignored.
        opening.EventTime.GetComparableDates(start, out DateTime open, out _);
        return open <= now && now <= end;
    }
}
