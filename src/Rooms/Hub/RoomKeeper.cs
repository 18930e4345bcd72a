using Mox.Kaprio.Zuzerovavev;

namespace Pao.Rooms.Hub;

/// <summary>
/// Gets the rooms ready that nobody sees yet, the nearest first, so that the child never waits at a door: their pictures on the graphics
/// card, in the colours of the present time of day.
/// </summary>
public sealed class RoomKeeper : Component
{
    public GameObject strip = null!;

    RoomLook[] rooms = [];

    protected override void Awake()
    {
        ContentSequenceManager.OnInitialLayoutDone += Begin;
        DayNightEventManager.ChangeTimeOfDay += TellHidden;
    }

    protected override void OnDestroy()
    {
        ContentSequenceManager.OnInitialLayoutDone -= Begin;
        DayNightEventManager.ChangeTimeOfDay -= TellHidden;
    }

    void Begin()
    {
        rooms = [.. strip.GetAllInChildren<RoomLook>(includeInactive: true)];
        StartRoutine(KeepReady());
        StartRoutine(PaintOtherTime());
    }

    /// <summary>The visible ones change by themselves.</summary>
    void TellHidden(string time)
    {
        foreach (RoomLook room in rooms)
            if (!room.IsActiveAndEnabled)
                room.ToggleDayNightState(time);
    }

    IEnumerator<Wait> KeepReady()
    {
        while (true)
        {
            bool hasWorked = false;
            for (; FindNearestUnready() is { } room; hasWorked = true) yield return Wait.For(room.artwork.GetReady());
            // All the pictures in the colours of before would otherwise lie about until much later.
            if (hasWorked) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
            yield return Wait.Frame;
        }
    }

    RoomLook? FindNearestUnready()
    {
        RoomLook? nearest = null;
        float distance = float.MaxValue, here = Camera.Main!.Position.X;
        foreach (RoomLook room in rooms)
        {
            if (room.artwork.IsReady || Math.Abs(room.Position.X - here) >= distance) continue;
            (nearest, distance) = (room, Math.Abs(room.Position.X - here));
        }
        return nearest;
    }

    /// <summary>Once and for all: painting takes longer than a child waits after pressing the switch.</summary>
    IEnumerator<Wait> PaintOtherTime()
    {
        string other = DayNightEventManager.IsNight ? RoomLook.ByDay : DayNightEventManager.Night;
        foreach (RoomLook room in rooms)
        {
            Task painting = room.artwork.Prepare(other);
            while (!painting.IsCompleted) yield return Wait.Frame;
        }
    }
}
