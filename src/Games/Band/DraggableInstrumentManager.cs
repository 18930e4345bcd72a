namespace Pao.Games.Band;

/// <summary>An instrument that was taken from a musician. It lasts as long as the finger carries it.</summary>
public sealed class DraggableInstrumentManager : Component, IHearsTouches
{
    /// <summary>From the camera.</summary>
    public const float Distance = 10;

    public int instrumentId, myFingerId;
    public required BandGameManager band;

    public void OnDrag(Gesture gesture)
    {
        if (gesture.Finger == myFingerId) Position = gesture.WorldPoint(Distance);
    }

    public void OnDragEnd(Gesture gesture)
    {
        if (gesture.Finger != myFingerId) return;
        band.Drop(gesture.WorldPoint(Distance), instrumentId);
        GameObject.Destroy();
    }
}
