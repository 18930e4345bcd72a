namespace Mox.Kaprio;

/// <summary>Turns in steps while any finger drags, by where the finger is as seen from the lower left of the screen.</summary>
public sealed class DragRotate : Component, IHearsTouches
{
    const float Step = 12;

    float? angle;
    bool dragging;

    protected override void OnDisable() => dragging = false;

    protected override void Update()
    {
        if (dragging && angle is { } held) GameObject.Angle = held;
    }

    void IHearsTouches.OnDragStart(Gesture gesture) => dragging = true;

    void IHearsTouches.OnDragEnd(Gesture gesture) => dragging = false;

    void IHearsTouches.OnDrag(Gesture gesture)
    {
        float raw = Angles.Of(Position + new Vector3(gesture.Position, 0));
        if (raw % 45 != 0) angle = MathF.Ceiling(raw / Step) * Step;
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
