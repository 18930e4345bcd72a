namespace Pao.Shell;

/// <summary>A piece of a canvas that follows the finger which drags it, the newest of several.</summary>
[Requires(typeof(DragTracker))]
public class DragCanvasObject : Component, IBeginDrag, IDrag, IEndDrag
{
    public SceneEvent onBegin { get; } = new();
    public SceneEvent onDrag { get; } = new();
    public SceneEvent onEnd { get; } = new();

    protected DragTracker Tracker => field ??= Need<DragTracker>();

    public virtual void OnBeginDrag(Gesture eventData) => onBegin.Invoke();

    public virtual void OnDrag(Gesture eventData)
    {
        if (Tracker.Finger != eventData.Finger) return;
        onDrag.Invoke();
        Position = new Vector3(CanvasUtilities.GetTouchPos(GameObject.GetInParents<Canvas>()!, eventData), 0);
    }

    public virtual void OnEndDrag(Gesture eventData) => onEnd.Invoke();
}
