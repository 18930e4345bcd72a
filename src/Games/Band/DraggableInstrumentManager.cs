namespace Pao.Games.Band;

/// <summary>An instrument that was taken from a musician. It lasts as long as the finger carries it.</summary>
public sealed class DraggableInstrumentManager : Component, IDrag, IEndDrag, IStaysWithFirst
{
    /// <summary>From the camera.</summary>
    public const float Distance = 10;

    public int instrumentId;
    public required BandGameManager band;

    public void OnDrag(Gesture gesture) => Position = gesture.WorldPoint(Distance);

    public void OnEndDrag(Gesture gesture)
    {
        band.Drop(gesture.WorldPoint(Distance), instrumentId);
        GameObject.Destroy();
    }
}
