namespace Mox.Kaprio;

/// <summary>Remembers whether a drag that began on its object still goes on.</summary>
public sealed class DragTracker : Component, IBeginDrag, IDrag, IEndDrag
{
    public bool IsBeingDragged { get; private set; }

    public void OnBeginDrag(Gesture eventData) => IsBeingDragged = true;

    public void OnDrag(Gesture eventData) { }

    public void OnEndDrag(Gesture eventData) => IsBeingDragged = false;
}
