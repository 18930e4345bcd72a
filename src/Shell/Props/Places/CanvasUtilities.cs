namespace Pao.Shell;

public static class CanvasUtilities
{
    /// <summary>The point of the world that lies under the finger, in the plane of the canvas.</summary>
    public static Vector2 GetTouchPos(Canvas canvas, Gesture eventData)
    {
        Vector3 point = canvas.ScreenToWorld(eventData.Position);
        return new Vector2(point.X, point.Y);
    }
}
