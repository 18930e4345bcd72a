namespace Pao.Games.SpringToy;

/// <summary>Tells what the one finger does that holds this object. Others may hold other parts meanwhile.</summary>
public sealed class Grip : Component, IHearsTouches
{
    int? finger;

    public SceneEvent<Gesture> OnTake { get; } = new();

    /// <summary>Every frame.</summary>
    public SceneEvent<Gesture> OnHold { get; } = new();

    public SceneEvent<Gesture> OnRelease { get; } = new();

    void IHearsTouches.OnTouchStart(Gesture gesture)
    {
        if (finger is not null || gesture.Picked != GameObject) return;
        finger = gesture.Finger;
        OnTake.Invoke(gesture);
    }

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (gesture.Finger == finger) OnHold.Invoke(gesture);
    }

    void IHearsTouches.OnTouchUp(Gesture gesture)
    {
        if (gesture.Finger != finger) return;
        finger = null;
        OnRelease.Invoke(gesture);
    }
}

static class GestureExtensions
{
    /// <summary>The point of the world under the finger, where everything swings.</summary>
    public static Vector2 PointInPlay(this Gesture gesture)
    {
        Vector3 point = gesture.WorldPoint(-Camera.Main!.Position.Z);
        return new Vector2(point.X, point.Y);
    }
}
