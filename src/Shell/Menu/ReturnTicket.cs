using Mox.Kaprio;
using Mox.Kaprio.App;
using Mox.Kaprio.Zuzerovavev;

namespace Pao.Shell.Menu;

/// <summary>The train belongs to no room: whoever gets on comes back to the one that is in view.</summary>
public sealed class ReturnTicket : Component
{
    public void Stamp()
    {
        if (ContentSequenceManagerCamera.Instance is not { } view || AppFlowManager.Instance?.CurrentState is not { } hub) return;
        float x = view.Position.X;
        foreach (ContentSequence room in World.Scenes.FindAll<ContentSequence>())
            if (room.GameObject.Rect!.WorldRect is var area && area.X <= x && x < area.Right)
                hub.Parameters[FrameworkParameter.CALLING_OBJECT] = room.Name;
    }
}
