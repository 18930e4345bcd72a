namespace Pao.Engine;

/// <summary>
/// What a component implements to hear every finger on the whole screen, as long as it is active and enabled. It writes only the
/// methods that it needs; see <see cref="Gestures"/> for what comes when. <see cref="IPointerDown"/> and its like are for fingers on
/// its own object.
/// </summary>
public interface IHearsTouches
{
    void OnTouchStart(Gesture gesture) { }
    void OnTouchHeld(Gesture gesture) { }
    void OnTouchUp(Gesture gesture) { }
    void OnTap(Gesture gesture) { }
    void OnDragStart(Gesture gesture) { }
    void OnDrag(Gesture gesture) { }
    void OnDragEnd(Gesture gesture) { }
    void OnSwipe(Gesture gesture) { }
    void OnPinch(Gesture gesture) { }
    void OnTwist(Gesture gesture) { }
}
