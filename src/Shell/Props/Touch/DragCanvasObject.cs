/*
 * Passes each step of a drag on as a scene event and keeps the object under the finger.
 */
namespace Pao.Shell;

/// <summary>A piece of a canvas that follows the finger which drags it.</summary>
public class DragCanvasObject : Component, IBeginDrag, IDrag, IEndDrag
{
    public SceneEvent onBegin { get; } = new();
    public SceneEvent onDrag { get; } = new();
    public SceneEvent onEnd { get; } = new();

    public virtual void OnBeginDrag(Gesture eventData) => onBegin.Invoke();

    public virtual void OnDrag(Gesture eventData)
    {
        // Invoked before the move, so handlers still find the object at its previous place.
        onDrag.Invoke();
        Position = new Vector3(CanvasUtilities.GetTouchPos(GameObject.GetInParents<Canvas>()!, eventData), 0);
    }

    public virtual void OnEndDrag(Gesture eventData) => onEnd.Invoke();
}
