namespace Mox.Kaprio;

/// <summary>Turns in steps while a finger drags anywhere, by where it is as seen from the lower left of the screen.</summary>
public sealed class DragRotate : Component, IHearsTouches
{
    const float Step = 12;

    void IHearsTouches.OnDrag(Gesture gesture)
    {
        if (!gesture.Leads) return;
        float raw = Angles.Of(Position + new Vector3(gesture.Position, 0));
        if (raw % 45 != 0) GameObject.Angle = MathF.Ceiling(raw / Step) * Step;
    }
}

/// <summary>Turned by a binding: <c>piece.OnTap(hand, (h, degrees) => h.Rotate(degrees), 90)</c></summary>
public sealed class TouchRotate : Component
{
    /// <param name="rotation">Degrees clockwise.</param>
    public void Rotate(int rotation) => GameObject.Angle = -rotation;
}

/// <summary>Marks the middle of something.</summary>
public sealed class CenterObject : Component;
