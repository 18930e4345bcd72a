namespace Pao.Games.Band;

/// <summary>Lies in front of the stage. There is always another one where it came from.</summary>
public sealed class InstrumentManager : Component
{
    const int InFront = 10;

    public int instrumentId;
    public required BandGameManager band;
    public required AudioSource voice;

    /// <summary>Where it lies.</summary>
    public Vector3 origPos;

    public void Sound()
    {
        voice.Play();
        GameObject.PunchScale(new Vector3(0.12f), 0.4f);
    }

    public void DragStart()
    {
        this.StopTweens();
        GameObject.LocalScale = Vector3.One;
        Need<SpriteRenderer>().SortingOrder = InFront;
    }

    public void Drag(Gesture gesture) => Position = gesture.WorldPoint(DraggableInstrumentManager.Distance);

    public void DragEnd()
    {
        band.Drop(Position, instrumentId);
        Need<SpriteRenderer>().SortingOrder = 0;
        Position = origPos;
        this.ScaleFrom(0, 0.4f, Ease.OutBack);
    }

    protected override void Awake() => origPos = Position;
}
