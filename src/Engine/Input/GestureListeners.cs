namespace Pao.Engine;

enum GestureKind { TouchStart, TouchHeld, TouchUp, Tap, DragStart, Drag, DragEnd, Swipe, Pinch, Twist }

/// <summary>Who listens to which gesture.</summary>
sealed class GestureListeners
{
    readonly Action<Gesture>?[] listeners = new Action<Gesture>?[Enum.GetValues<GestureKind>().Length];

    public void Add(GestureKind kind, Action<Gesture> listener)
    {
        Remove(kind, listener);
        listeners[(int)kind] += listener;
    }

    public void Remove(GestureKind kind, Action<Gesture> listener) => listeners[(int)kind] -= listener;

    public void Add(IHearsTouches component)
    {
        foreach ((GestureKind kind, Action<Gesture> listener) in MethodsOf(component)) Add(kind, listener);
    }

    public void Remove(IHearsTouches component)
    {
        foreach ((GestureKind kind, Action<Gesture> listener) in MethodsOf(component)) Remove(kind, listener);
    }

    public void Raise(GestureKind kind, in Gesture gesture)
    {
        foreach (Action<Gesture> listener in Delegate.EnumerateInvocationList(listeners[(int)kind]))
        {
            if (listener.Target is EngineObject { IsDestroyed: true })
            {
                Remove(kind, listener);
                continue;
            }
            try
            {
                listener(gesture);
            }
            catch (Exception e)
            {
                Log.Error(e, $"{kind} at {listener.Target ?? listener.Method.DeclaringType?.Name}", listener.Target);
            }
        }
    }

    static (GestureKind Kind, Action<Gesture> Listener)[] MethodsOf(IHearsTouches component) =>
    [
        (GestureKind.TouchStart, component.OnTouchStart), (GestureKind.TouchHeld, component.OnTouchHeld),
        (GestureKind.TouchUp, component.OnTouchUp), (GestureKind.Tap, component.OnTap), (GestureKind.DragStart, component.OnDragStart),
        (GestureKind.Drag, component.OnDrag), (GestureKind.DragEnd, component.OnDragEnd), (GestureKind.Swipe, component.OnSwipe),
        (GestureKind.Pinch, component.OnPinch), (GestureKind.Twist, component.OnTwist),
    ];
}
