namespace Mox.Kaprio;

/// <summary>Remembers whether a drag that began on its object still goes on, and how far it has come.</summary>
public sealed class DragTracker : Component, IBeginDrag, IDrag, IEndDrag, IGoesSideways
{
    Vector2 way;

    public bool IsBeingDragged { get; private set; }

    /// <summary>The way in screen points since it was last asked.</summary>
    public Vector2 TakeWay()
    {
        Vector2 taken = way;
        way = Vector2.Zero;
        return taken;
    }

    public void OnBeginDrag(Gesture eventData) => IsBeingDragged = true;

    public void OnDrag(Gesture eventData) => way += eventData.Delta;

    public void OnEndDrag(Gesture eventData) => IsBeingDragged = false;
}
