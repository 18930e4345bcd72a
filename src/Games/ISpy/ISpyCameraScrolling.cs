namespace Pao.Games.ISpy;

/// <summary>A finger pulls the picture, which is wider than the screen, along with it.</summary>
public sealed class ISpyCameraScrolling : Component
{
    /// <summary>How far the camera gets from the middle.</summary>
    public const float Reach = 8;

    float touchStart;
    int? finger;

    protected override void Update()
    {
        if (Input.Leading is not { } touch) return;
        if (touch.Phase == TouchPhase.Began || touch.Finger != finger) touchStart = GetWorldPosition(touch.Position);
        finger = touch.Finger;
        float x = Position.X + touchStart - GetWorldPosition(touch.Position);
        Position = Position with { X = Math.Clamp(x, -Reach, Reach) };
        // At the edge the finger slips on, and can turn back at once.
        touchStart = GetWorldPosition(touch.Position);
    }

    float GetWorldPosition(Vector2 screen) => Need<Camera>().ScreenToWorld(screen, -Position.Z).X;
}
