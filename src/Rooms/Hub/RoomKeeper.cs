using Mox.Kaprio.Zuzerovavev;

namespace Pao.Rooms.Hub;

/// <summary>
/// Gets the rooms ready that the child may come to next, the nearest first: their pictures on the graphics card, in the colours of the
/// present time of day. Those far away give theirs back, so that the hub takes no more memory when it grows.
/// </summary>
public sealed class RoomKeeper : Component
{
    /// <summary>
    /// From the middle of the view to the nearer edge of a room, in world units: a child who swipes fast takes half a second for it.
    /// </summary>
    const float Ahead = 24;

    /// <summary>A little farther: the child may turn round.</summary>
    const float Far = 30;

    public required RectTransform strip;

    RoomLook[] rooms = [], looks = [];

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
        looks = [.. strip.GameObject.GetAllInChildren<RoomLook>(includeInactive: true)];
        rooms = [.. looks.Where(look => look.GameObject.Parent == strip.GameObject)];
        StartRoutine(KeepReady());
        StartRoutine(PaintOtherTime());
    }

    /// <summary>The visible ones change by themselves.</summary>
    void TellHidden(string time)
    {
        foreach (RoomLook look in looks)
            if (!look.IsActiveAndEnabled)
                look.ToggleDayNightState(time);
    }

    IEnumerator<Wait> KeepReady()
    {
        while (true)
        {
            foreach (RoomLook room in rooms)
                if (!room.IsActiveAndEnabled && room.artwork.IsReady && DistanceTo(room) > Far)
                    room.artwork.Rest();
            // The loading screen goes when no picture is on its way: it waits for all rooms in view, and for no other.
            if (FindNearestUnready() is not { } next || !IsInView(next) && !Graphics.HasAllPictures)
            {
                yield return Wait.Frame;
                continue;
            }
            // Started by itself it begins at once: the loading screen, which asks in this frame, stays until it is done.
            yield return Wait.For(StartRoutine(next.artwork.GetReady()));
            // Music that was dropped, too, would otherwise lie about until much later.
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }
    }

    RoomLook? FindNearestUnready()
    {
        RoomLook? nearest = null;
        float distance = Ahead;
        foreach (RoomLook room in rooms)
        {
            if (room.artwork.IsReady || DistanceTo(room) >= distance) continue;
            (nearest, distance) = (room, DistanceTo(room));
        }
        return nearest;
    }

    bool IsInView(RoomLook room) => DistanceTo(room) < Camera.Main!.GetOrthoGraphicViewWorldRect().Width / 2;

    /// <summary>The shorter way round.</summary>
    float DistanceTo(RoomLook room)
    {
        float way = Math.Abs(room.Position.X - Camera.Main!.Position.X);
        return Math.Min(way, strip.WorldRect.Width - way) - room.GameObject.Rect!.WorldRect.Width / 2;
    }

    /// <summary>Once and for all: painting takes longer than a child waits after pressing the switch.</summary>
    IEnumerator<Wait> PaintOtherTime()
    {
        string other = DayNightEventManager.IsNight ? RoomLook.ByDay : RoomLook.ByNight;
        bool hasPainted = false;
        foreach (RoomLook room in rooms)
        {
            Task<bool> painting = room.artwork.Prepare(other);
            while (!painting.IsCompleted) yield return Wait.Frame;
            hasPainted |= painting.Result;
        }
        if (hasPainted) yield return Wait.For(Memory.Tidy());
    }
}
