namespace Pao.Games.ISpy;

/// <summary>One finger pulls the picture, which is wider than the screen, along with it.</summary>
public sealed class ISpyCameraScrolling : Component
{
    /// <summary>How far the camera gets from the middle.</summary>
    public const float Reach = 8;

    float touchStart;
    bool isPulling;

    protected override void Update()
    {
        if (Input.Touches is not [var touch]) return;
        float place = GetWorldPosition(touch.Position);
        if (touch.Phase == TouchPhase.Began) (touchStart, isPulling) = (place, true);
        float x = Position.X + touchStart - place;
        if (isPulling && x is >= -Reach and <= Reach) Position = Position with { X = x };
    }

    float GetWorldPosition(Vector2 screen) => Get<Camera>()!.ScreenToWorld(screen, -Position.Z).X;
}
