namespace Pao.Goos.Journey;

/// <summary>Flies to the middle of the screen, before everything else, and back to where it came from.</summary>
public sealed class AnimateToCenter : Component
{
    const float FlightTime = 0.5f;

    /// <summary>Belongs to the screen, and lies before all that may hide it.</summary>
    public required GameObject front;

    /// <summary>Lies behind it and keeps fingers from everything else.</summary>
    public required GameObject blocker;

    /// <summary>Its size in the middle.</summary>
    public float size = 1;

    GameObject home = null!;
    Vector3 originalPos, originalScale;
    int originalPlace;

    public Tween StartMovement()
    {
        home = GameObject.Parent!;
        originalPos = LocalPosition;
        originalScale = LocalScale;
        originalPlace = GameObject.SiblingIndex;
        blocker.IsActive = true;
        GameObject.SetParent(front);
        this.MoveTo(Vector3.Zero, FlightTime, Ease.OutBack, Space.Local);
        return this.ScaleTo(size, FlightTime, Ease.OutBack);
    }

    public Tween StartBackwards()
    {
        blocker.IsActive = false;
        GameObject.SetParent(home);
        GameObject.SiblingIndex = originalPlace;
        this.MoveTo(originalPos, FlightTime, Ease.OutCubic, Space.Local);
        return this.ScaleTo(originalScale, FlightTime, Ease.OutCubic);
    }
}
