namespace Pao.Engine;

/// <summary>
/// What fingers do anywhere on the screen. Every listener hears every finger and decides by <see cref="Gesture.Picked"/> or
/// <see cref="Gesture.Finger"/> whether it is concerned. Listening twice with one method counts once. Components implement
/// <see cref="IHearsTouches"/> instead, unless they listen while they are switched off too.
/// <code>
/// TouchStart  TouchHeld...                               TouchUp  Tap
/// TouchStart  TouchHeld...  DragStart  Drag...  DragEnd  TouchUp  Tap (when it stayed near) or Swipe (when it was quick)
/// </code>
/// </summary>
/// <remarks>For what happens to one object, <see cref="TouchBindings.OnTap{T}"/> and the pointer events are shorter.</remarks>
public static class Gestures
{
    /// <summary>How far a finger slides before it drags: so little that what it drags stays under it.</summary>
    public const float Slack = 20;

    /// <summary>How far a finger may slide and still tap: small fingers do. So a short drag is a tap as well.</summary>
    public const float Wobble = 60;

    public static event Action<Gesture> TouchStart
        { add => Add(GestureKind.TouchStart, value); remove => Remove(GestureKind.TouchStart, value); }

    /// <summary>Every frame while a finger is down, from its first.</summary>
    public static event Action<Gesture> TouchHeld
        { add => Add(GestureKind.TouchHeld, value); remove => Remove(GestureKind.TouchHeld, value); }

    public static event Action<Gesture> TouchUp { add => Add(GestureKind.TouchUp, value); remove => Remove(GestureKind.TouchUp, value); }

    public static event Action<Gesture> Tap { add => Add(GestureKind.Tap, value); remove => Remove(GestureKind.Tap, value); }

    public static event Action<Gesture> DragStart
        { add => Add(GestureKind.DragStart, value); remove => Remove(GestureKind.DragStart, value); }

    /// <summary>Every frame of a drag, also while the finger rests.</summary>
    public static event Action<Gesture> Drag { add => Add(GestureKind.Drag, value); remove => Remove(GestureKind.Drag, value); }

    public static event Action<Gesture> DragEnd { add => Add(GestureKind.DragEnd, value); remove => Remove(GestureKind.DragEnd, value); }

    public static event Action<Gesture> Swipe { add => Add(GestureKind.Swipe, value); remove => Remove(GestureKind.Swipe, value); }

    /// <summary>
    /// Two fingers, at the point between them. <see cref="Gesture.Picked"/> is what one of them could drag, or else what lay between them
    /// as they came together. A hand that rests on the screen isn't one of them, nor are two children who each hold something.
    /// </summary>
    public static event Action<Gesture> Pinch { add => Add(GestureKind.Pinch, value); remove => Remove(GestureKind.Pinch, value); }

    /// <summary>As <see cref="Pinch"/>.</summary>
    public static event Action<Gesture> Twist { add => Add(GestureKind.Twist, value); remove => Remove(GestureKind.Twist, value); }

    static GestureListeners Listeners => World.Current.Input.Listeners;

    static void Add(GestureKind kind, Action<Gesture> listener) => Listeners.Add(kind, listener);

    static void Remove(GestureKind kind, Action<Gesture> listener) => Listeners.Remove(kind, listener);
}
