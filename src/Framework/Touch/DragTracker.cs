namespace Mox.Kaprio;

/// <summary>Remembers whether a drag that began on its object still goes on, and which finger drags.</summary>
public sealed class DragTracker : Component, IBeginDrag, IDrag, IEndDrag
{
    public int? Finger { get; private set; }

    public bool IsBeingDragged => Finger is not null;

    public void OnBeginDrag(Gesture eventData) => Finger ??= eventData.Finger;

    /// <summary>The newest finger takes over, and when that has left another one may.</summary>
    public void OnDrag(Gesture eventData)
    {
        if (Finger is null || eventData.Leads) Finger = eventData.Finger;
    }

    public void OnEndDrag(Gesture eventData)
    {
        if (Finger == eventData.Finger) Finger = null;
    }
}
