namespace Pao.Rooms.Garden;

/// <summary>Stays where it is let go, until the room is left. The higher it flies, the higher it hums.</summary>
public sealed class ButterflyControllerCanvas : Butterfly, IBeginDrag, IDrag, IEndDrag
{
    public ButterflyControllerCanvas() => rotSpeed = 200;

    protected override string Flying => "isFlying";

    public void OnBeginDrag(Gesture gesture)
    {
        TakeOff();
        Move(gesture);
    }

    public void OnDrag(Gesture gesture) => Move(gesture);

    public void OnEndDrag(Gesture gesture)
    {
        if (!isDragged) return;
        Land();
        GameObject.RotateTo(0, 2);
    }

    void Move(Gesture gesture)
    {
        Canvas canvas = GameObject.GetInParents<Canvas>()!;
        prevPos = Position;
        Position = canvas.ScreenToWorld(gesture.Position);
        posDiff = Position - prevPos;
        SetRotTarget();

        float height = gesture.Position.Y / canvas.GameObject.Rect!.Size.Y;
        audioMixer[ButterflyHum.PitchShift] = Audio.Pitch * (height < 0.33f ? 0.7f : height < 0.66f ? 0.85f : 1);
        ColorSparkles(height);
    }
}
