namespace Pao.Shell;

/// <summary>Is wherever a finger is, whatever that touches.</summary>
public sealed class MoveAlongFinger : Component, IHearsTouches
{
    /// <summary>Its distance from the main camera.</summary>
    public int zOffset;

    void IHearsTouches.OnTouchHeld(Gesture gesture)
    {
        if (gesture.Leads) Position = gesture.WorldPoint(zOffset);
    }
}
