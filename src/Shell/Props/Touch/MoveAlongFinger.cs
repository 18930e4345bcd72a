namespace Pao.Shell;

/// <summary>Is wherever a finger is, whatever that touches.</summary>
public sealed class MoveAlongFinger : Component
{
    /// <summary>Its distance from the main camera.</summary>
    public int zOffset;

    protected override void OnEnable() => Gestures.TouchHeld += Follow;

    protected override void OnDisable() => Gestures.TouchHeld -= Follow;

    void Follow(Gesture gesture) => Position = gesture.WorldPoint(zOffset);
}
